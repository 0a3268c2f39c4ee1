import { useEffect, useState } from 'react';
import { EditionConfig } from '#/core/config';
import { formatMessage } from '#/core/i18n';
import { useRequest } from '#/core/store/area/useRequest';
import { useAppSelector } from '#/core/store/rootState';
import { showSnackbar } from '#/core/utils/snackbar';
import { useDevice } from '#/homes/hooks';
import { useHeldLock } from '../hooks';
import { updateSettings } from '../state';
import type { LockSetting } from './byModel';

/** True until the lock has reported any settings, or the gateway's timeout has passed. Never turns true again. */
function useAwaitingSettings(empty: boolean) {
  const [awaiting, setAwaiting] = useState(empty);
  if (awaiting && !empty) setAwaiting(false);
  useEffect(() => {
    if (!awaiting) return;
    const timer = setTimeout(() => {
      setAwaiting(false);
      showSnackbar(formatMessage('screens.deviceDetails.doorLock.settings.timeoutErrorMessage'));
    }, EditionConfig.gatewayResponseTimeout);
    return () => clearTimeout(timer);
  }, [awaiting]);
  return awaiting;
}

export type SettingControl = { value: unknown; busy: boolean; disabled: boolean; onChange: (next: unknown) => void };

/** A lock's settings, written one at a time. A control shows the chosen value only until the backend responds. */
export function useLockSettings(id: string) {
  const update = useRequest();
  useHeldLock(id);
  const { settings, online = false } = useDevice(id) ?? {};
  const pending = useAppSelector(({ doorLock }) => doorLock.settingsPending);
  const [chosen, setChosen] = useState<Record<string, unknown>>({});
  const loading = useAwaitingSettings(Object.keys(settings ?? {}).length === 0);

  function setting(key: LockSetting): SettingControl {
    const busy = pending[key] === true;
    const value = busy && key in chosen ? chosen[key] : settings?.[key];
    function onChange(next: unknown) {
      if (next === value) return;
      setChosen({ ...chosen, [key]: next });
      update.send(updateSettings({ [key]: next }));
    }
    return { value, busy, onChange, disabled: !online };
  }
  return { loading, setting };
}
