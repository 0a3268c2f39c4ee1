import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { shallowEqual, useStore } from 'react-redux';
import { BottomButtonsContainer } from '#/components/BottomButtonsContainer';
import { Button } from '#/components/Button';
import { Checkbox } from '#/components/Checkbox';
import { Dialog } from '#/components/Dialog';
import { DoneAnimation } from '#/components/DoneAnimation';
import { Typography } from '#/components/Typography';
import { Metrics } from '#/components/theme/metrics';
import { LocalErrorCode } from '#/core/errors';
import { useTexts } from '#/core/i18n';
import { silently } from '#/core/store/area';
import { useRequest } from '#/core/store/area/useRequest';
import { findDevice, type RootState, useAppSelector } from '#/core/store/rootState';
import { useActivationCount } from '#/core/utils/hooks/effects';
import { resultWithin } from '#/core/utils/resultWithin';
import { selectRootId } from '#/homes/selectors';
import { getWsClient } from '#/homes/socket';
import { fetchUsers, scanAccessMethod, selectDeviceId, selectDoorLockUser, throwError } from '../state';
import { SCAN_PICTURE_SIZE, ScanAnimation } from './ScanAnimation';
import { texts } from './texts';

const SCAN_TIMEOUT = 30_000;
/** The longest wait for the last read, as the dialog cannot be closed meanwhile. */
const PATIENCE = 10_000;

/** Each step has a title and a message. */
const methods = {
  keyTag: {
    type: 'tag',
    icon: 'tag',
    notFound: LocalErrorCode.NO_KEY_TAG_ADDED,
    INITIAL: ['keyTagScanner.startScanningTitle', 'keyTagScanner.startScanningMessage'],
    SCANNING: ['keyTagScanner.scanningTitle', 'keyTagScanner.scanningInstruction'],
    FINAL: ['keyTagScanner.keyTagAddedTitle', 'keyTagScanner.keyTagAddedMessage'],
  },
  fingerprint: {
    type: 'finger',
    icon: 'fingerprint',
    notFound: LocalErrorCode.NO_FINGERPRINT_ADDED,
    INITIAL: ['fingerprintScanner.startScanningTitle', 'fingerprintScanner.startScanningMessage'],
    SCANNING: ['fingerprintScanner.scanningTitle', 'fingerprintScanner.scanningInstruction'],
    FINAL: ['fingerprintScanner.fingerprintAddedTitle', 'fingerprintScanner.fingerprintAddedMessage'],
  },
} as const;
export type ScanMethod = keyof typeof methods;

type DoorLockAccessScannerProps = {
  method: ScanMethod;
  active: boolean;
  userId: string;
  disableEmailInvitation?: boolean;
  /** The caller sets `active` to false. A failure is in the slice's `error`, for the caller's snackbar. */
  onDismiss: () => void;
};

/** Whether the socket has announced this scan while `listening`. The event may overtake the request's response. */
function useScanAnnounced(listening: boolean, userId: string, type: string) {
  const expected = useAppSelector(
    (root) => ({ locationId: selectRootId(root), deviceId: selectDeviceId(root), userId, type }),
    shallowEqual,
  );
  const [announced, setAnnounced] = useState(false);
  useEffect(() => {
    const socket = getWsClient();
    if (!listening || !socket) return;
    function onMessage(message?: { type?: string; eventData?: Record<string, unknown> }) {
      if (message?.type !== 'doorlock-access-scan-requested') return;
      if (Object.entries(expected).every(([field, value]) => message.eventData?.[field] === value)) setAnnounced(true);
    }
    socket.on('message', onMessage);
    return () => void socket.off('message', onMessage);
  }, [listening, expected]);
  return announced;
}

function Enrolment({ method, active, userId, disableEmailInvitation, onDismiss }: DoorLockAccessScannerProps) {
  const t = useTexts();
  const store = useStore<RootState>();
  const { type, icon, notFound, ...steps } = methods[method];
  const offersInvitation = method === 'keyTag' && !disableEmailInvitation;
  const [sendEmailNotification, setSendEmailNotification] = useState(offersInvitation);

  const scan = useRequest();
  const announced = useScanAnnounced(active && scan.busy, userId, type);
  const holds = useAppSelector((root) => selectDoorLockUser(root, userId)?.accessTypes.includes(type) ?? false);
  const [heldBefore] = useState(holds);
  const waiting = scan.done || announced ? 'SCANNING' : 'INITIAL';
  const step = holds && !heldBefore ? 'FINAL' : waiting;

  const close = useEffectEvent(onDismiss);
  const failed = active && scan.error !== null;
  useEffect(() => {
    if (failed) close();
  }, [failed]);

  const homeId = useAppSelector((root) => findDevice(root, selectDeviceId(root) ?? '')?.rootLocationId);
  const lastRead = useRequest();
  const giveUp = useEffectEvent(async () => {
    // The phone may have slept through the lock's event.
    await resultWithin(PATIENCE, lastRead.sendAsync(silently(fetchUsers(homeId))));
    if (selectDoorLockUser(store.getState(), userId)?.accessTypes.includes(type)) return;
    store.dispatch(throwError(notFound));
    onDismiss();
  });
  const scanning = active && step === 'SCANNING';
  useEffect(() => {
    if (!scanning) return;
    const timer = setTimeout(() => giveUp(), SCAN_TIMEOUT);
    return () => clearTimeout(timer);
  }, [scanning]);

  const start = () => scan.send(scanAccessMethod({ type, userId, sendEmailNotification }));
  const button =
    step === 'FINAL'
      ? { children: t('ok'), onPress: onDismiss }
      : { children: t('continue'), onPress: start, loading: scan.busy, disabled: scan.busy };
  const [title, message] = steps[step].map((key) => t(`${texts}.${key}`));
  return (
    <Dialog visible={active} onDismiss={step === 'SCANNING' ? undefined : onDismiss} label={title}>
      <View style={styles.picture}>
        {step === 'FINAL' ? (
          <DoneAnimation size={SCAN_PICTURE_SIZE} />
        ) : (
          <ScanAnimation icon={icon} playing={scanning} />
        )}
      </View>
      {step === 'INITIAL' && offersInvitation ? (
        <Checkbox value={sendEmailNotification} onPress={setSendEmailNotification}>
          <Checkbox.Label>{t(`${texts}.sendEmailInvitationLabel`)}</Checkbox.Label>
          <Checkbox.Description>{t(`${texts}.emailInvitationKeyTagDescription`)}</Checkbox.Description>
        </Checkbox>
      ) : (
        <View>
          <Typography role="heading" aria-live="polite" style={styles.title}>
            {title}
          </Typography>
          <Typography aria-live="polite" colorVariant="secondaryText" style={styles.message}>
            {message}
          </Typography>
        </View>
      )}
      {step !== 'SCANNING' && (
        <BottomButtonsContainer style={styles.buttons}>
          <Button mode="contained" {...button} />
        </BottomButtonsContainer>
      )}
    </Dialog>
  );
}

/** Enrols a key tag or a fingerprint on the held lock. Keep it mounted; each activation starts a new enrolment. */
export function DoorLockAccessScanner(props: DoorLockAccessScannerProps) {
  return <Enrolment key={useActivationCount(props.active)} {...props} />;
}

const styles = StyleSheet.create({
  picture: { height: SCAN_PICTURE_SIZE, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 18, lineHeight: 24, textAlign: 'center', marginVertical: Metrics.smallMargin },
  message: { fontSize: 12, lineHeight: 16, textAlign: 'center' },
  buttons: { marginTop: Metrics.doubleBaseMargin },
});
