import type { SagaIterator } from 'redux-saga';
import { changeExitEntrySettingsRequest, type ExitEntrySettings } from '#/core/api/requests';
import { LocalErrorCode } from '#/core/errors';
import { call, select } from '#/core/store/effects';
import { defineSlice } from '#/core/store/slice';
import type { ErrorSource } from '#/core/utils/hooks/useSnackbar';
import { setGatewayExitEntrySettings } from '#/homes/gateway/events';
import { getGatewayId } from '#/homes/selectors';
import { gatewayWriteArea } from './gatewayWrites';

const settings = gatewayWriteArea('ExitEntrySettings');

/** Writes alarm times or siren levels. The stored values change only with the gateway's event. */
export const [changeExitEntrySettings, changeExitEntrySettingsSuccess, changeExitEntrySettingsFailure] =
  settings.request('ExitEntrySettings/CHANGE_EXIT_ENTRY_SETTINGS', {
    *call(body: ExitEntrySettings): SagaIterator<void> {
      const gatewayId = yield* select(getGatewayId);
      if (!gatewayId) throw LocalErrorCode.GATEWAY_NOT_FOUND;
      yield* call(changeExitEntrySettingsRequest, gatewayId, body);
    },
    confirmed: { by: setGatewayExitEntrySettings, test: ({ rootLocationId }, _, home) => rootLocationId === home },
  });

const { clearError, reducer: exitEntrySettingsReducer, saga: exitEntrySettingsSaga } = settings;
export const exitEntrySettingsErrors: ErrorSource = {
  select: (root) => root.exitEntrySettings.error,
  clear: clearError,
};
export const exitEntrySettingsSlice = defineSlice({ reducer: exitEntrySettingsReducer, saga: exitEntrySettingsSaga });
