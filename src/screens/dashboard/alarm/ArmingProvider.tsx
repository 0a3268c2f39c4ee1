// Arming and disarming. The flow lives above the pages, because a tile unmounts when it is scrolled away.
import { createContext, type ReactNode, useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDispatch, useStore } from 'react-redux';
import type { AlarmErrorDetails, ArmAlarmPayload } from '#/core/api/requests';
import { AlarmProfiles, AlarmStateValue } from '#/core/enums';
import { ErrorCodes } from '#/core/errors';
import { onDemand } from '#/core/navigation/onDemand';
import { useRequest } from '#/core/store/area/useRequest';
import { type RootState, useAppSelector } from '#/core/store/rootState';
import { PinInputService } from '#/core/utils/dialogs';
import { markErrorHandled, showError } from '#/core/utils/snackbar';
import {
  armAlarm,
  cancelAlarmCommand,
  clearAlarmError,
  disarmAlarm,
  type IasZoneError,
  isArmed,
  selectAlarmState,
  selectDevice,
  selectHome,
  validateAlarmPin,
} from '#/homes';

const ArmAlarmDialog = onDemand(() => import('./ArmAlarmDialog'), 'ArmAlarmDialog');
const IASZoneErrorDialog = onDemand(() => import('./IASZoneErrorDialog'), 'IASZoneErrorDialog');

type Arming = {
  /** A request runs, or the gateway has not confirmed it yet. */
  busy: boolean;
  startArming: () => void;
  /** Also silences the sirens. `description` explains that in the PIN dialog. */
  disarm: (description?: string) => void;
};
const Context = createContext<Arming>({ busy: false, startArming: () => {}, disarm: () => {} });
export const useArming = () => useContext(Context);

/** A fire alarm, too, is silenced by disarming. */
export const canDisarm = (state: AlarmStateValue) => isArmed(state) || state === AlarmStateValue.FIRETRIGGERED;

type Step =
  | { name: 'mode'; profile: AlarmProfiles; unreadLogs?: true }
  | { name: 'bypass'; refusal: IasZoneError; zoneIds: string[] };
/** A dialog stays mounted while it fades out. The validated PIN is held only while one is open. */
type DialogState = { step: Step; open: boolean; submitted?: true; pin?: string; key: number };

const canBypass = ({ details }: IasZoneError) =>
  Boolean(details.hasDevicesWithSabotage || details.hasDevicesWithAlarmState || details.gatewayWithTroubleFault);

/** Mount it with the home's id as its key. */
export function ArmingProvider({ locationId, children }: { locationId: string; children: ReactNode }) {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const check = useRequest();
  const arming = useRequest();
  const disarming = useRequest();
  const [dialog, setDialog] = useState<DialogState>();
  // Changes when the user gives up or leaves the home. A late response then opens no dialog.
  const attempt = useRef(0);
  // The PIN for an arming leads to a dialog of this provider. A disarming needs none, and must survive a short gap of
  // the gateway, which unmounts the provider.
  const asksToArm = useRef(false);
  useEffect(
    () => () => {
      attempt.current += 1;
      if (asksToArm.current) PinInputService.hide();
    },
    [],
  );

  const open = (step: Step, pin?: string) =>
    setDialog((previous) => ({ step, pin, open: true, key: (previous?.key ?? 0) + Number(!previous?.open) }));
  const close = () => setDialog((previous) => previous && { ...previous, open: false, pin: undefined });
  /** No response yet. "Cancel" in the arming dialog stops the request, also one that the bypass dialog has sent. */
  const sending = arming.busy && !arming.accepted;
  function giveUp() {
    // A request that hangs could otherwise arm the house around a user who has decided to stay.
    if (sending) dispatch(cancelAlarmCommand({ locationId }));
    attempt.current += 1;
    close();
  }
  const endForgottenArming = useEffectEvent(() => {
    if (sending) return;
    giveUp();
    if (asksToArm.current) PinInputService.hide();
  });
  // Somebody else has armed the home since. A dialog that was left open would now cover "Disarm", or take its PIN.
  const armed = useAppSelector((root) => canDisarm(selectAlarmState(root)));
  useEffect(() => {
    if (armed) endForgottenArming();
  }, [armed]);

  async function validate(pin: string) {
    const own = attempt.current;
    const { result: accepted } = await check.sendAsync(validateAlarmPin({ pin, locationId }));
    if (accepted && own === attempt.current) open({ name: 'mode', profile: AlarmProfiles.ARMED_AWAY }, pin);
  }

  function askPin(onFulfill: (pin: string) => void, description?: string) {
    asksToArm.current = onFulfill === validate;
    const { location, remainingPinAttempts, suspendedUntil } = selectHome(store.getState()) ?? {};
    const limits = location?.isCertifiedMode && { remainingPinAttempts, suspendedUntil };
    PinInputService.show({ locationName: location?.name, description, onFulfill, ...limits });
  }

  function startArming() {
    if (!sending) attempt.current += 1;
    dispatch(clearAlarmError());
    if (selectHome(store.getState())?.location.isCertifiedMode) askPin(validate);
    else open({ name: 'mode', profile: AlarmProfiles.ARMED_AWAY });
  }

  /** The dialog that lets the user resolve a refusal. The snackbar shows every other failure. */
  function stepAfter(error: number, profile: AlarmProfiles): Step | undefined {
    if (error === ErrorCodes.CANT_ARM_UNACKNOWLEDGED_LOGS) return { name: 'mode', profile, unreadLogs: true };
    const root = store.getState();
    const refusal = selectHome(root)?.alarm.iasZoneError;
    if (refusal?.code !== error || !canBypass(refusal)) return undefined;
    const { devicesToBypass = [] }: AlarmErrorDetails = refusal.details;
    // A refusal may leave out the zones that the request has bypassed.
    const zoneIds = new Set([...(refusal.requestData.deviceIdsToBypass ?? []), ...devicesToBypass]);
    return { name: 'bypass', refusal, zoneIds: [...zoneIds].filter((id) => selectDevice(root, id)) };
  }

  async function arm(body: Omit<ArmAlarmPayload, 'locationId' | 'pin'>, markLogsAsRead = false) {
    const own = attempt.current;
    const pin = dialog?.pin;
    setDialog((previous) => previous && { ...previous, submitted: true });
    let next: Step | undefined;
    await arming.sendAsync(armAlarm({ ...body, locationId, pin }, markLogsAsRead), {
      onAccepted: () => own === attempt.current && close(),
      onError: (error) => {
        next = own === attempt.current ? stepAfter(error, body.alarmProfile) : undefined;
        if (!next) return showError(error);
        markErrorHandled(error);
        open(next, pin);
      },
    });
    if (!next && own === attempt.current) close();
  }

  const disarm = (pin: string) => disarming.send(disarmAlarm({ locationId, pin }));

  const value: Arming = {
    busy: check.busy || arming.busy || disarming.busy,
    startArming,
    disarm: (description) => askPin(disarm, description),
  };
  return (
    <>
      <Context value={value}>{children}</Context>
      {dialog?.step.name === 'mode' && (
        <ArmAlarmDialog
          key={dialog.key}
          open={dialog.open}
          defaultProfile={dialog.step.profile}
          unreadLogs={dialog.step.unreadLogs}
          busy={dialog.submitted === true || sending}
          onArm={(alarmProfile, markLogsAsRead) => arm({ alarmProfile }, markLogsAsRead)}
          onDismiss={giveUp}
        />
      )}
      {dialog?.step.name === 'bypass' && (
        <IASZoneErrorDialog
          key={dialog.key}
          open={dialog.open}
          refusal={dialog.step.refusal}
          zoneIds={dialog.step.zoneIds}
          onBypass={(body) => {
            arm(body);
            close();
          }}
          onDismiss={giveUp}
        />
      )}
    </>
  );
}
