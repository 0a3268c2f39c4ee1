import type { GatewayExitEntrySettings } from '#/core/api/records';
import type { ExitEntrySettings } from '#/core/api/requests';
import { useForm } from '#/core/forms/useForm';
import { useAppSelector } from '#/core/store/rootState';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { selectCurrentLocationGateway } from '#/homes/selectors';
import { changeExitEntrySettings, exitEntrySettingsErrors } from '../state/exitEntrySettings';

export const useExitEntrySettings = (): GatewayExitEntrySettings | undefined =>
  useAppSelector((root) => selectCurrentLocationGateway(root)?.exitEntrySettings);

/** A form over the gateway's times and sounds. Spread `frame` into the screen's frame. */
export function useExitEntryForm<Values extends object>(
  values: Values,
  toBody: (values: Values) => ExitEntrySettings,
  refill: 'all' | 'never' = 'all',
) {
  const form = useForm({ values, refill, save: (sent) => changeExitEntrySettings(toBody(sent)), onSaved: showStored });
  const gatewayPending = useAppSelector((root) => root.exitEntrySettings.pending);
  const snackbar = useSnackbar([exitEntrySettingsErrors]);

  // The confirming event is not compared with what was sent, so show the gateway's values.
  function showStored(): void {
    if (refill === 'all') form.reset();
  }
  return { form, frame: { ...snackbar, gatewayPending } };
}
