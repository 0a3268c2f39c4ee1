import { useState } from 'react';
import { Tabs } from '#/components/Tabs';
import { type SaveRequests, useForm } from '#/core/forms/useForm';
import { useAppSelector } from '#/core/store/rootState';
import { confirmUnsavedChanges } from '#/core/utils/dialogs';
import { selectLocationWidgets, selectRootId, updateDashboardState } from '#/homes';
import { homeErrors } from '#/homes/errorSources';
import type { DashboardWidget } from '#/homes/records';
import { KeychainWidgetType, keychainErrors, updateKeychainDashboardState } from '#/screens/keychain/state';
import { withStoredEntries } from './rows';
import { WidgetsLibraryView } from './WidgetsLibraryView';

const none: DashboardWidget[] = [];

/** A form that keeps what the user has arranged when somebody else adds or removes a device. */
function useLayoutForm(stored: DashboardWidget[], save: (widgets: DashboardWidget[]) => SaveRequests) {
  const form = useForm({
    values: { widgets: stored },
    save: ({ widgets }) => save(withStoredEntries(widgets, stored)),
  });
  return { ...form, values: { widgets: withStoredEntries(form.values.widgets, stored) } };
}

export function WidgetsLibrary() {
  const homeId = useAppSelector(selectRootId);
  const stored = useAppSelector(selectLocationWidgets) ?? none;
  const form = useLayoutForm(stored, (widgets) => homeId !== null && updateDashboardState(homeId, widgets));
  return <WidgetsLibraryView form={form} errors={homeErrors} />;
}

const tabs = [
  { value: KeychainWidgetType.PRIVATE_DOORS, label: 'screens.keychain.widgetsLibrary.privateDevicesTab' },
  { value: KeychainWidgetType.COMMON_DOORS, label: 'screens.keychain.widgetsLibrary.commonDevicesTab' },
] as const;

export function KeychainWidgetsLibrary() {
  const [tab, setTab] = useState<KeychainWidgetType>(KeychainWidgetType.COMMON_DOORS);
  const stored = useAppSelector(({ keychain }) => keychain.widgets[tab]);
  const form = useLayoutForm(stored, (widgets) => updateKeychainDashboardState(tab, widgets));
  async function changeTab(next: string) {
    // A save that ended on the other tab would make its list that tab's starting point.
    if (form.busy || (form.dirty && !(await confirmUnsavedChanges()))) return;
    form.reset();
    setTab(next as KeychainWidgetType);
  }
  return (
    <WidgetsLibraryView
      form={form}
      errors={keychainErrors}
      tabs={<Tabs items={tabs} value={tab} onChange={changeTab} />}
    />
  );
}
