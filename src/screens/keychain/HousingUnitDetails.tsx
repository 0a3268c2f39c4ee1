import { StyleSheet } from 'react-native';
import { DescriptionContainer } from '#/components/FormLayout';
import { FullScreen } from '#/components/FullScreen';
import { Menu } from '#/components/Menu';
import { BaseSpacer } from '#/components/Spacer';
import { Typography } from '#/components/Typography';
import type { HousingUnit, HousingUnitMember } from '#/core/api/requests';
import { HousingUnitUserRole } from '#/core/enums';
import { useLanguage, useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { tidyAddress } from '#/core/utils/formatters/places';
import { useLoadOnFocus } from '#/core/utils/hooks/useLoadOnFocus';
import { useRouteMessage } from '#/core/utils/hooks/useRouteMessage';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { fetchHousingUnitUsers, housingUnitErrors } from './state';
import { addressParts, describeMember, memberName, sortUsers, useHousingUnit } from './units';

const texts = 'screens.keychain.housingUnitDetails';

const isEditable = ({ userRole }: HousingUnitMember) =>
  userRole === HousingUnitUserRole.User || userRole === HousingUnitUserRole.SuperUser;

function UnitFacts({ unit: { name, organizationName, address } }: { unit: HousingUnit }) {
  const t = useTexts();
  const lines = [
    [t(`${texts}.name`), name].join(' '),
    [t(`${texts}.organization`), organizationName].join(' '),
    tidyAddress(t(`${texts}.addressTemplate`, addressParts(address))),
    ...(address?.floor ? [t(`${texts}.floorNumber`, { floorNumber: address.floor })] : []),
  ];
  return (
    <DescriptionContainer>
      {lines.map((line) => (
        <Typography key={line} verbatim style={styles.line}>
          {line}
        </Typography>
      ))}
    </DescriptionContainer>
  );
}

export function HousingUnitDetails({ route }: ScreenProps<'HousingUnitDetails'>) {
  const { t, language } = useLanguage();
  const { housingUnitId, message } = route.params;
  const unit = useHousingUnit(housingUnitId);
  const load = useLoadOnFocus(fetchHousingUnitUsers(housingUnitId));
  const snackbar = useSnackbar([housingUnitErrors]);
  useRouteMessage(message);

  const edit = (userId: string) =>
    NavigationService.navigate('HousingUnitUser', { housingUnitId, userId, isEditView: true });
  return (
    <FullScreen {...snackbar} loading={load.busy && !unit?.users}>
      <FullScreen.Header title={t(`${texts}.screenTitle`)} />
      <FullScreen.Body noPadding>
        {unit && <UnitFacts unit={unit} />}
        <Menu.Section>
          <Menu.Item
            withArrow
            label={t(`${texts}.accessPointsListItemLabel`)}
            onPress={() => NavigationService.navigate('AccessPoints', { housingUnitId })}
          />
        </Menu.Section>
        <Menu.Section title={t(`${texts}.assignedUsersListHeader`)}>
          <Menu.Item
            withArrow
            label={t(`${texts}.addUserItemLabel`)}
            onPress={() => NavigationService.navigate('HousingUnitUser', { housingUnitId })}
          />
          <Menu.Separator />
          {sortUsers(unit?.users ?? [], language).map((member) => (
            <Menu.Item
              key={member.id}
              label={memberName(member)}
              secondaryText={describeMember(member, t)}
              withArrow={isEditable(member)}
              onPress={isEditable(member) ? () => edit(member.id) : undefined}
            />
          ))}
        </Menu.Section>
        <BaseSpacer />
      </FullScreen.Body>
    </FullScreen>
  );
}

const styles = StyleSheet.create({ line: { fontSize: 14, lineHeight: 22 } });
