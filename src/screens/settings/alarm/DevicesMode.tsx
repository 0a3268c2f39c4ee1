import { memo } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch } from 'react-redux';
import { DeviceTypeIcon } from '#/components/DeviceTypeIcon';
import { FullScreen } from '#/components/FullScreen';
import { List } from '#/components/List';
import { OfflineMark } from '#/components/OfflineMark';
import { PlaceholderText } from '#/components/PlaceholderText';
import { RefreshControl } from '#/components/RefreshControl';
import { Switch } from '#/components/Switch';
import { deviceMarks } from '#/components/theme/marks';
import { Metrics } from '#/components/theme/metrics';
import { alarmProfileKey } from '#/core/api/requests';
import { sameValue } from '#/core/forms/values';
import { useTexts } from '#/core/i18n';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useScreenFocused } from '#/core/navigation/useScreenFocused';
import { useRequest } from '#/core/store/area/useRequest';
import { useAppSelector } from '#/core/store/rootState';
import { getDeviceIconColor } from '#/core/utils/devices';
import { useFormats } from '#/core/utils/formatters/useFormats';
import { useDidMountEffect } from '#/core/utils/hooks/effects';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { DeviceModel } from '#/Devices/catalog';
import { changeDeviceAlarmProfile, fetchHome, selectHome, selectRootId } from '#/homes';
import { homeErrors } from '#/homes/errorSources';
import { useDevice } from '#/homes/hooks';
import { type ArmedProfile, profileTitle } from './profiles';
import { sensorSections } from './sensorSections';

type RowProps = { id: string; homeId: string; profile: ArmedProfile; last: boolean };

const SensorRow = memo(function SensorRow({ id, homeId, profile, last }: RowProps) {
  const device = useDevice(id);
  const change = useRequest();
  if (!device) return null;
  const field = alarmProfileKey[profile];
  const status = device.modelId === DeviceModel.UNKNOWN ? 'PENDING' : device.online ? 'ONLINE' : 'OFFLINE';
  return (
    <List.Item
      primaryText={device.displayName}
      labelsControl
      numberOfLines={2}
      showDivider={!last}
      leftImageComponent={
        <DeviceTypeIcon model={device.modelId} size={22} color={getDeviceIconColor(status, deviceMarks)} />
      }
      actionComponent={
        <View style={styles.action}>
          {status === 'OFFLINE' && <OfflineMark subject={device.displayName} />}
          <Switch
            testID={`ProfileSwitch-${id}`}
            accessibilityLabel={device.displayName}
            value={device[field] === true}
            loading={device.alarmProfileChangePending}
            onValueChange={(value) => change.send(changeDeviceAlarmProfile(id, homeId, { [field]: value }))}
          />
        </View>
      }
    />
  );
});

export function DevicesMode({ route }: ScreenProps<'DevicesMode'>) {
  const t = useTexts();
  const { formatFloorName, formatRoomName, formatSectionTitle } = useFormats();
  const dispatch = useDispatch();
  const { bottom } = useSafeAreaInsets();
  const { alarmProfile } = route.params;
  const homeId = useAppSelector(selectRootId) ?? '';
  const unassigned = { floorName: formatFloorName(), roomName: formatRoomName() };
  // Compared by value: a device event re-renders only that device's row.
  const sections = useAppSelector((root) => sensorSections(selectHome(root), unassigned), sameValue);
  const refresh = useRequest();
  const snackbar = useSnackbar([homeErrors]);

  const focused = useScreenFocused();
  useDidMountEffect(() => {
    if (focused && homeId) dispatch(fetchHome(homeId));
  }, [focused]);

  return (
    <FullScreen {...snackbar}>
      <FullScreen.Header title={t(profileTitle(alarmProfile))} />
      <SectionList
        sections={sections}
        keyExtractor={(id) => id}
        stickySectionHeadersEnabled={false}
        initialNumToRender={24}
        contentContainerStyle={{ paddingBottom: bottom }}
        renderSectionHeader={({ section }) => <List.Section variant="box" title={formatSectionTitle(section)} />}
        renderItem={({ item, index, section }) => (
          <SensorRow id={item} homeId={homeId} profile={alarmProfile} last={index === section.data.length - 1} />
        )}
        ListEmptyComponent={
          <PlaceholderText>{t('screens.settings.alarmProfilesSettings.missingDevices')}</PlaceholderText>
        }
        refreshControl={
          <RefreshControl refreshing={refresh.busy} onRefresh={() => homeId && refresh.send(fetchHome(homeId))} />
        }
      />
    </FullScreen>
  );
}

const styles = StyleSheet.create({ action: { flexDirection: 'row', alignItems: 'center', gap: Metrics.smallMargin } });
