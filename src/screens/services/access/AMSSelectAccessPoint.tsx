/*
 * Lists the access points that freeAccessPoints picks out and sends the pressed one on to
 * AMSEnableDevice. The rows are worked out during each render from what useAmsHome returns, not
 * from the result of the load, which contributes just its busy flag here. The route params pass
 * through this screen to the next one, so a device chosen earlier travels along with them.
 */
import { DescriptionContainer, Paragraph } from '#/components/FormLayout';
import { FullScreen } from '#/components/FullScreen';
import { List } from '#/components/List';
import { useAddressText } from '#/core/countries/useAddressText';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useLoadOnFocus } from '#/core/utils/hooks/useLoadOnFocus';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { fetchAmsAccessPoints } from '#/homes/access';
import { amsErrors, organizationErrors } from '#/homes/errorSources';
import { useAmsHome, useInitialLoader, useOrganization } from './hooks';
import { freeAccessPoints } from './lists';

const texts = 'screens.services.ams.selectAccessPoint';

export function AMSSelectAccessPoint({ route: { params } }: ScreenProps<'AMSSelectAccessPoint'>) {
  const t = useTexts();
  const addressText = useAddressText();
  const snackbar = useSnackbar([amsErrors, organizationErrors]);
  const { location, accessPoints, scope } = useAmsHome(params);
  useOrganization();
  // While location is missing, the request is not built and the hook receives the missing value
  // instead.
  const load = useLoadOnFocus(location && fetchAmsAccessPoints(scope));
  // Optional chaining lets a home without an address through: the street is then undefined and
  // freeAccessPoints has to cope with that.
  const free = freeAccessPoints(accessPoints, location?.address?.street);
  const loading = useInitialLoader(free.length === 0, load.busy);

  // In onPress the params are spread first, so the amsId of the pressed row wins over one already
  // in them, and replacingDevice is true whatever they held.
  return (
    <FullScreen {...snackbar} loading={loading}>
      <FullScreen.Header title={t(`${texts}.screenTitle`)} />
      <FullScreen.Body noPadding>
        <DescriptionContainer>
          <Paragraph>{t(`${texts}.description.paragraph1`)}</Paragraph>
        </DescriptionContainer>
        <List.Section title={t(`${texts}.description.paragraph2`)} showDividers>
          {free.map(({ amsId, name, address, externalId }) => (
            <List.Item
              key={amsId}
              primaryText={name}
              secondaryText={addressText(`${texts}.addressTemplate`, address)}
              description={externalId ? t(`${texts}.itemExternalIdLabel`, { externalId }) : undefined}
              onPress={() => NavigationService.navigate('AMSEnableDevice', { ...params, amsId, replacingDevice: true })}
            />
          ))}
        </List.Section>
      </FullScreen.Body>
    </FullScreen>
  );
}
