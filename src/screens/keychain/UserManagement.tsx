import { FrontLayer } from '#/components/FrontLayer';
import { Menu } from '#/components/Menu';
import { PlaceholderText } from '#/components/PlaceholderText';
import { HousingUnitUserRole } from '#/core/enums';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { useAppSelector } from '#/core/store/rootState';
import { useLoadOnFocus } from '#/core/utils/hooks/useLoadOnFocus';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { fetchHousingUnits, housingUnitErrors } from './state';
import { describeUnit, sortUnits } from './units';

const texts = 'screens.keychain.userManagement';
const managingRoles = [HousingUnitUserRole.Owner, HousingUnitUserRole.SuperUser];

/** The housing units whose members the user manages. */
export function UserManagement() {
  const t = useTexts();
  const units = useAppSelector(({ keychain }) => keychain.usersManagement.housingUnits);
  const load = useLoadOnFocus(fetchHousingUnits(managingRoles));
  const snackbar = useSnackbar([housingUnitErrors]);

  const empty = units.length === 0;
  return (
    <FrontLayer {...snackbar} loading={load.busy && empty}>
      <FrontLayer.Header alwaysShowDivider title={t(`${texts}.header`)} />
      <FrontLayer.Body noPadding>
        {empty && !load.busy && <PlaceholderText>{t(`${texts}.noHousingUnits`)}</PlaceholderText>}
        {!empty && (
          <Menu.Section title={t(`${texts}.housingUnitsHeader`)}>
            {sortUnits(units).map((unit) => (
              <Menu.Item
                key={unit.id}
                withArrow
                label={unit.name}
                secondaryText={describeUnit(unit, t)}
                onPress={() => NavigationService.navigate('HousingUnitDetails', { housingUnitId: unit.id })}
              />
            ))}
          </Menu.Section>
        )}
      </FrontLayer.Body>
    </FrontLayer>
  );
}
