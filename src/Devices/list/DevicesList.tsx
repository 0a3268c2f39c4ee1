import { FlatList, StyleSheet } from 'react-native';
import { useActionButton } from '#/components/ActionButton/useActionButton';
import { FrontLayer } from '#/components/FrontLayer';
import { List } from '#/components/List';
import { PlaceholderText } from '#/components/PlaceholderText';
import { RefreshControl } from '#/components/RefreshControl';
import { Metrics } from '#/components/theme';
import { sameValue } from '#/core/forms/values';
import { useTexts } from '#/core/i18n';
import { useAppSelector } from '#/core/store/rootState';
import { useLoadOnFocus } from '#/core/utils/hooks/useLoadOnFocus';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { isErrorHandled } from '#/core/utils/snackbar';
import { fetchHome, selectHome, selectInitialHomeLoading, selectRootId } from '#/homes';
import { homeErrors } from '#/homes/errorSources';
import { useAdminPermissions } from '#/homes/permissions';
import { deviceRecordErrors } from '../state/device';
import { confirmRemoval, useRemoveDevice } from '../useRemoveDevice';
import { actions } from './actions';
import { DeviceRow } from './DeviceRow';
import { type Entry, listEntries, selectPlacements } from './entries';
import { Overview } from './Overview';

const texts = 'screens.devices.devicesList';

/** The Devices tab: the selected home's devices by floor and room. */
export function DevicesList() {
  const t = useTexts();
  const rootId = useAppSelector(selectRootId);
  const devices = useAppSelector(selectPlacements, sameValue);
  const floors = useAppSelector((root) => selectHome(root)?.location.children, sameValue);
  const firstLoad = useAppSelector(selectInitialHomeLoading);
  const isAdmin = useAdminPermissions();
  // A load that the phone has cut off in the background is not reported: the return to the app repeats it.
  const { refreshControl } = useLoadOnFocus(rootId && fetchHome(rootId), { onError: isErrorHandled });
  const { busy: removing, remove } = useRemoveDevice();
  const snackbar = useSnackbar([homeErrors, deviceRecordErrors]);
  useActionButton(actions);

  async function removeDevice(id: string) {
    if (await confirmRemoval()) remove(id);
  }
  function renderEntry({ item }: { item: Entry }) {
    switch (item.kind) {
      case 'pendingTitle':
        return <List.Section title={t(`${texts}.listOfPendingDevices`)} />;
      case 'overview':
        return <Overview />;
      case 'empty':
        return <PlaceholderText>{t(`${texts}.noDevices`)}</PlaceholderText>;
      case 'room':
        return <List.Section variant="box" title={item.title} />;
      case 'device':
        return <DeviceRow id={item.key} isAdmin={isAdmin} showDivider={!item.isLast} onRemove={removeDevice} />;
    }
  }

  return (
    <FrontLayer {...snackbar} loading={removing || (firstLoad && !refreshControl.refreshing)}>
      <FlatList
        testID="DevicesList"
        data={listEntries(t, devices, floors)}
        renderItem={renderEntry}
        initialNumToRender={18}
        refreshControl={rootId ? <RefreshControl {...refreshControl} /> : undefined}
        contentContainerStyle={isAdmin && styles.aboveActionButton}
      />
    </FrontLayer>
  );
}

const styles = StyleSheet.create({
  aboveActionButton: { paddingBottom: Metrics.FAB.large + Metrics.doubleBaseMargin },
});
