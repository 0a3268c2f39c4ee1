/*
 * Shows the devices that can be given to an access point, grouped by room, and opens the next step
 * for the one pressed. The home's stored devices and its access points are combined by
 * offeredDevices, and getGroupedDevices then sorts the result into sections. One route flag,
 * replacingDevice, switches both the wording and the destination. Loading and refreshing are
 * separate requests with separate busy flags, so a pull to refresh does not bring up the
 * full-screen loading state.
 */
import { DeviceTypeIcon } from '#/components/DeviceTypeIcon';
import { DescriptionContainer, Paragraph } from '#/components/FormLayout';
import { FullScreen } from '#/components/FullScreen';
import { List } from '#/components/List';
import { PlaceholderText } from '#/components/PlaceholderText';
import { RefreshControl } from '#/components/RefreshControl';
import { Colors } from '#/components/theme/colors';
import type { AmsAvailableDevice } from '#/core/api/records';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { useRequest } from '#/core/store/area/useRequest';
import { useFormats } from '#/core/utils/formatters/useFormats';
import { useAmsScreenTranslation } from '#/core/utils/hooks/useAmsScreenTranslation';
import { useLoadOnFocus } from '#/core/utils/hooks/useLoadOnFocus';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { DeviceModel } from '#/Devices/catalog';
import { fetchAmsAccessPoints, fetchAmsDevices } from '#/homes/access';
import { amsErrors } from '#/homes/errorSources';
import { useLocation } from '#/homes/hooks';
import { useAmsHome } from './hooks';
import { offeredDevices } from './lists';

export function AMSSelectDevice({ route }: ScreenProps<'AMSSelectDevice'>) {
  // The route may be opened without params, and destructuring undefined would throw, hence the
  // empty object.
  const { replacingDevice, amsOrganizationProfileId, emsName } = route.params ?? {};
  const { tAmsScreen } = useAmsScreenTranslation('selectDevice');
  const { getGroupedDevices, formatSectionTitle, getDeviceName } = useFormats();
  const snackbar = useSnackbar([amsErrors]);
  const { location, accessPoints, scope } = useAmsHome(route.params);
  const devices = useLocation((home) => home.ams.devices);
  const load = useLoadOnFocus(location && fetchAmsDevices(scope.locationId), { once: true });
  const refresh = useRequest();

  // Becomes part of the translation keys, so both 'replace' and 'add' need a screenTitle and a
  // description among the texts.
  const mode = replacingDevice ? 'replace' : 'add';
  // Devices that are not there yet count as an empty list, which makes the screen empty rather
  // than failing.
  const offered = offeredDevices(devices ?? [], accessPoints, tAmsScreen('ioModuleOutput1DefaultName'));
  const groups = getGroupedDevices(offered, location?.children ?? []);
  const empty = groups.length === 0;
  // Both lists are fetched again because the offer depends on both: a change in the access points
  // can alter what is offered even when the devices stay the same.
  const onRefresh = () => refresh.send([fetchAmsAccessPoints(scope), fetchAmsDevices(scope.locationId)]);
  // A replacement still needs an access point, so it goes through AMSSelectAccessPoint, which adds
  // the amsId and forwards the device. Otherwise the device goes straight to AMSEnableDevice
  // without an amsId, and that absence is what marks the access point there as new.
  const select = (device: AmsAvailableDevice) =>
    replacingDevice
      ? NavigationService.navigate('AMSSelectAccessPoint', { device, amsOrganizationProfileId })
      : NavigationService.navigate('AMSEnableDevice', { device, amsOrganizationProfileId, emsName });

  // The loading state and the placeholder exclude each other: with no groups, a busy load gives
  // the first and a finished one the second. Once there are groups, neither shows, even during a
  // load. Devices of an unknown model stay listed but are greyed out and cannot be pressed. A
  // group without a roomId takes 'home' as its key.
  return (
    <FullScreen {...snackbar} loading={load.busy && empty}>
      <FullScreen.Header title={tAmsScreen(`${mode}.screenTitle`)} />
      <FullScreen.Body noPadding refreshControl={<RefreshControl refreshing={refresh.busy} onRefresh={onRefresh} />}>
        <DescriptionContainer>
          <Paragraph>{tAmsScreen(`${mode}.description`)}</Paragraph>
        </DescriptionContainer>
        {groups.map((group) => (
          <List.Section key={group.roomId ?? 'home'} variant="box" title={formatSectionTitle(group)} showDividers>
            {group.devices.map((device) => (
              <List.Item
                key={device.id}
                testID={`AmsDevice-${device.id}`}
                primaryText={getDeviceName(device.name, device.modelId, device.manualName)}
                leftImageComponent={<DeviceTypeIcon model={device.modelId} size={22} color={Colors.primaryIcon} />}
                disabled={device.modelId === DeviceModel.UNKNOWN}
                primaryTextColor={device.modelId === DeviceModel.UNKNOWN ? Colors.disabledText : undefined}
                onPress={() => select(device)}
              />
            ))}
          </List.Section>
        ))}
        {empty && !load.busy && <PlaceholderText>{tAmsScreen('noDevicesPlaceholder')}</PlaceholderText>}
      </FullScreen.Body>
    </FullScreen>
  );
}
