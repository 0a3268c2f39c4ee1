import { useState } from 'react';
import { Tabs } from '#/components/Tabs';
import { useForm } from '#/core/forms/useForm';
import { useAppSelector } from '#/core/store/rootState';
import { confirmUnsavedChanges } from '#/core/utils/dialogs';
import { selectLocationWidgets, selectRootId, updateDashboardState } from '#/homes';
import { homeErrors } from '#/homes/errorSources';
import { KeychainWidgetType, keychainErrors, updateKeychainDashboardState } from '#/screens/keychain/state';
import { WidgetsLibraryView } from './WidgetsLibraryView';

export function WidgetsLibrary() {
  const homeId = useAppSelector(selectRootId);
  const stored = useAppSelector(selectLocationWidgets);
  const form = useForm({
    values: { widgets: stored ?? [] },
    refill: 'all',
    save: ({ widgets }) => homeId !== null && updateDashboardState(homeId, widgets),
  });
  return <WidgetsLibraryView form={form} errors={homeErrors} />;
}

const tabs = [
  { value: KeychainWidgetType.PRIVATE_DOORS, label: 'screens.keychain.widgetsLibrary.privateDevicesTab' },
  { value: KeychainWidgetType.COMMON_DOORS, label: 'screens.keychain.widgetsLibrary.commonDevicesTab' },
] as const;

export function KeychainWidgetsLibrary() {
  const [tab, setTab] = useState<KeychainWidgetType>(KeychainWidgetType.COMMON_DOORS);
  const stored = useAppSelector(({ keychain }) => keychain.widgets[tab]);
  const form = useForm({
    values: { widgets: stored },
    refill: 'all',
    save: ({ widgets }) => updateKeychainDashboardState(tab, widgets),
  });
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
