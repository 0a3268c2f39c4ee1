/*
 * Shows one device in the list, reading it from the store by id so that the parent passes no
 * device data. The selector narrows the device to the few values on display, and from these the
 * row derives whether the device is pending, which then decides its icon colour, whether it can be
 * opened and which option an admin gets.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { memo } from 'react';
import { View } from 'react-native';
import { useActionSheet } from '#/components/ActionSheet';
import { DeviceTypeIcon } from '#/components/DeviceTypeIcon';
import { FontelloIcon } from '#/components/Icon/AppIcon';
import { List } from '#/components/List';
import { Colors } from '#/components/theme';
import { deviceMarks } from '#/components/theme/marks';
import { useTexts } from '#/core/i18n';
import type { RootState } from '#/core/store/rootState';
import { getDeviceIconColor } from '#/core/utils/devices';
import { deviceFormats } from '#/core/utils/formatters/devices';
import { useShallowEqualSelector } from '#/core/utils/hooks/effects';
import { selectDevice } from '#/homes';
import { DeviceModel, deviceCatalog } from '../catalog';
import { openDevice, openDeviceSettings } from '../openDevice';
import { getNetworkStrengthIcon } from './entries';

/**
 * Returns a new object on every call, so the row relies on a shallow comparison to avoid needless
 * renders. Keep the fields flat: a nested object built here would count as changed each time.
 */
function selectRow(root: RootState, id: string) {
  const device = selectDevice(root, id);
  // The id may no longer be in the store, for instance just after a removal; the row then renders
  // nothing.
  if (!device) return undefined;
  const { modelId, name, manualName, online, features } = device;
  const signal = getNetworkStrengthIcon(features?.diagnostic?.states.networklinkstrength?.value);
  return { modelId, name, manualName, online, signal } as const;
}

const optionIcon = (name: 'close' | 'pencil') => (
  <MaterialCommunityIcons aria-hidden name={name} size={24} color={Colors.primaryIcon} />
);

/**
 * memo compares these props by reference, so an onRemove that is created anew on each parent
 * render would make every row render again.
 */
type Props = { id: string; isAdmin: boolean; showDivider: boolean; onRemove: (id: string) => void };

/** Re-renders only when something that it shows changes. A device of an unknown model is pending. */
export const DeviceRow = memo(function DeviceRow({ id, isAdmin, showDivider, onRemove }: Props) {
  const t = useTexts();
  const actionSheet = useActionSheet();
  const row = useShallowEqualSelector((root) => selectRow(root, id));
  // This return must stay below the hooks, since React needs the same hooks to run in the same
  // order whether or not the device exists.
  if (!row) return null;
  const { modelId, name, manualName, online, signal } = row;
  // Both tests count: the unknown model is pending even if the catalog has an entry for it, and so
  // is a model that the catalog lacks.
  const pending = modelId === DeviceModel.UNKNOWN || !deviceCatalog[modelId];
  const status = online ? 'ONLINE' : 'OFFLINE';

  // The sheet offers a single action: a pending device can only be removed, and a recognised one
  // only opened for editing.
  const showOptions = () =>
    actionSheet.show([
      pending
        ? {
            title: t('screens.devices.deviceConfiguration.removeDevice'),
            icon: optionIcon('close'),
            destructive: true,
            onPress: () => onRemove(id),
          }
        : {
            title: t('screens.devices.devicesList.editDevice'),
            icon: optionIcon('pencil'),
            onPress: () => openDeviceSettings({ id, modelId }),
          },
    ]);
  // The name depends on the catalog entry alone, while the colour and the disabled state depend on
  // `pending`, which also overrides online and offline in the icon. An online device without a
  // signal icon shows nothing on the right; an offline one always shows the no-signal icon,
  // labelled for screen readers because no visible text says it. Without admin rights
  // onOptionsPress is undefined, so the options can't be opened.
  return (
    <List.Item
      testID={`Device-${id}`}
      numberOfLines={2}
      primaryText={
        deviceCatalog[modelId]
          ? deviceFormats(t).getDeviceName(name, modelId, manualName)
          : t('devices.unknown.displayName')
      }
      leftImageComponent={
        <DeviceTypeIcon
          model={modelId}
          size={22}
          color={getDeviceIconColor(pending ? 'PENDING' : status, deviceMarks)}
        />
      }
      actionComponent={
        online ? (
          signal && <FontelloIcon name={signal} size={16} color={Colors.primaryIcon} />
        ) : (
          <View accessible role="img" accessibilityLabel={t('offline')}>
            <FontelloIcon name="gsm-no-signal" size={16} color={deviceMarks.offline} />
          </View>
        )
      }
      withArrow={false}
      showDivider={showDivider}
      disabled={pending}
      onPress={() => openDevice({ id, modelId })}
      onOptionsPress={isAdmin ? showOptions : undefined}
    />
  );
});
