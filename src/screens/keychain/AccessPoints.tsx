import { FullScreen } from '#/components/FullScreen';
import { Menu } from '#/components/Menu';
import { PlaceholderText } from '#/components/PlaceholderText';
import { BaseSpacer } from '#/components/Spacer';
import type { HousingUnitAccessPoint } from '#/core/api/requests';
import { useLanguage } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useLoadOnFocus } from '#/core/utils/hooks/useLoadOnFocus';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { fetchHousingUnitAccessPoints, housingUnitErrors } from './state';
import { describeAccessPoint, sortAccessPoints, useHousingUnit } from './units';

const texts = 'screens.keychain.accessPoints';

function openDoor(point: HousingUnitAccessPoint) {
  const { name, barrierType, address, locationRoomName, organizationProfileName } = point;
  const { externalDeviceId, accessPointId } = point.accessDevice;
  const door = { name, barrierType, address, locationRoomName, organizationProfileName };
  NavigationService.navigate('AMSDevice', { ...door, externalDeviceId, accessPointId });
}

export function AccessPoints({ route }: ScreenProps<'AccessPoints'>) {
  const { t, language } = useLanguage();
  const { housingUnitId } = route.params;
  const points = sortAccessPoints(useHousingUnit(housingUnitId)?.accessPoints ?? [], language);
  const load = useLoadOnFocus(fetchHousingUnitAccessPoints(housingUnitId), { once: true });
  const snackbar = useSnackbar([housingUnitErrors]);

  const empty = points.length === 0;
  return (
    <FullScreen {...snackbar} loading={load.busy && empty}>
      <FullScreen.Header title={t(`${texts}.screenTitle`)} />
      <FullScreen.Body noPadding>
        {empty && !load.busy && <PlaceholderText>{t(`${texts}.noAccessPoints`)}</PlaceholderText>}
        {!empty && (
          <Menu.Section>
            {points.map((point) => (
              <Menu.Item
                key={point.id}
                withArrow
                label={point.name}
                secondaryText={describeAccessPoint(point, t)}
                onPress={() => openDoor(point)}
              />
            ))}
          </Menu.Section>
        )}
        <BaseSpacer />
      </FullScreen.Body>
    </FullScreen>
  );
}
