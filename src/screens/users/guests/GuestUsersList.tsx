import { FlatList, StyleSheet, View } from 'react-native';
import { Avatar } from '#/components/Avatar';
import { FullScreen } from '#/components/FullScreen';
import { IconButton } from '#/components/IconButton';
import { InfoSection } from '#/components/InfoSection';
import { List } from '#/components/List';
import { PlaceholderText } from '#/components/PlaceholderText';
import { RefreshControl } from '#/components/RefreshControl';
import { SectionInfo } from '#/components/SectionInfo';
import { FabSpacer, StyledFAB } from '#/components/StyledFAB';
import { Colors } from '#/components/theme/colors';
import { readable } from '#/components/theme/contrast';
import { Metrics } from '#/components/theme/metrics';
import { EditionConfig } from '#/core/config';
import { useTexts } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useAppSelector } from '#/core/store/rootState';
import { useFormats } from '#/core/utils/formatters/useFormats';
import { useNow } from '#/core/utils/hooks/time';
import { useLoadOnFocus } from '#/core/utils/hooks/useLoadOnFocus';
import { useRouteMessage } from '#/core/utils/hooks/useRouteMessage';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { fetchGuestUsers } from '#/homes/guests';
import { unexpired } from '#/homes/guests/unexpired';
import { useLocation } from '#/homes/hooks';
import type { GuestUser } from '#/homes/records';
import { selectRootId } from '#/homes/selectors';
import { guestBadges } from '../badges';
import { guestErrors, hasUpdateTrouble } from './guest';

const texts = 'screens.guestUsersList';
const previousRouteName = 'GuestUsersList';

const legend = [
  { name: 'doorCode', icon: 'door-code', shown: true },
  { name: 'keyTag', icon: 'door-tag', shown: true },
  { name: 'alarmPin', icon: 'alarm-pin', shown: EditionConfig.alarmEnabled },
  { name: 'alarmTag', icon: 'alarm-tag', shown: EditionConfig.alarmEnabled },
  { name: 'fingerprint', icon: 'fingerprint', shown: true },
] as const;

function Legend() {
  const t = useTexts();
  return (
    <View style={styles.legend}>
      <SectionInfo title={t(`${texts}.information.headerTitle`)}>
        <InfoSection description={t(`${texts}.information.description`)} />
        {legend
          .filter(({ shown }) => shown)
          .map(({ name, icon }) => (
            <InfoSection
              key={name}
              icon={icon}
              title={t(`${texts}.information.${name}.title`)}
              description={t(`${texts}.information.${name}.message`)}
            />
          ))}
      </SectionInfo>
    </View>
  );
}

type GuestRowProps = { guest: GuestUser; rootLocationId?: string; showDivider: boolean };

function GuestRow({ guest, rootLocationId, showDivider }: GuestRowProps) {
  const t = useTexts();
  const { formatPeriod } = useFormats();
  const { id, name = '', validFrom, validTo } = guest;
  const trouble = hasUpdateTrouble(guest);
  const disarms = { key: 'access-disarms-location', text: t('screens.settings.usersManagement.accessDisarmsBadge') };
  return (
    <List.Item
      supportingVisualComponent={<Avatar size={40} firstName={name} />}
      primaryText={trouble ? `${name} (!)` : name}
      primaryTextColor={trouble ? readable(Colors.error) : undefined}
      secondaryText={formatPeriod(validFrom, validTo)}
      badges={guestBadges(guest)}
      labels={EditionConfig.alarmEnabled && guest.hasDoorlockAccessDisarmLocation ? [disarms] : []}
      showDivider={showDivider}
      onPress={() => NavigationService.navigate('EditGuestUser', { id, previousRouteName, rootLocationId })}
    />
  );
}

export function GuestUsersList({ route }: ScreenProps<'GuestUsersList'>) {
  const t = useTexts();
  const locationId = useAppSelector(selectRootId) ?? undefined;
  const stored = useLocation((home) => home.guestAccess.users);
  const guests = unexpired(stored ?? [], useNow());
  const load = useLoadOnFocus(locationId && fetchGuestUsers(locationId));
  const snackbar = useSnackbar([guestErrors]);
  useRouteMessage(route.params?.message);

  const empty = !stored?.length;
  const loading = empty && load.loading;
  return (
    <FullScreen {...snackbar} loading={loading}>
      <FullScreen.Header
        title={t(`${texts}.headerTitle`)}
        actions={
          <IconButton.MaterialCommunity
            icon="history"
            color={Colors.primaryTextLight}
            accessibilityLabel={t('screens.settings.guestUsersActivityLog.headerTitle')}
            onPress={() => NavigationService.navigate('GuestUsersActivityLog')}
          />
        }
      />
      <FlatList
        data={guests}
        renderItem={({ item, index }) => (
          <GuestRow guest={item} rootLocationId={locationId} showDivider={index < guests.length - 1} />
        )}
        refreshControl={<RefreshControl {...load.refreshControl} />}
        ListHeaderComponent={Legend}
        ListEmptyComponent={
          empty && !loading ? <PlaceholderText>{t(`${texts}.emptyListPlaceholder`)}</PlaceholderText> : null
        }
        ListFooterComponent={FabSpacer}
      />
      <StyledFAB
        accessibilityLabel={t('screens.settings.guestUserDetails.addUserHeaderTitle')}
        onPress={() => NavigationService.navigate('AddGuestUser', { previousRouteName })}
      />
    </FullScreen>
  );
}

const styles = StyleSheet.create({
  legend: { alignSelf: 'flex-end', marginTop: Metrics.smallMargin, marginRight: Metrics.halfLargeMargin },
});
