import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Countdown } from '#/components/Countdown';
import { FontelloIcon } from '#/components/Icon/AppIcon';
import { KeyboardInputDialog } from '#/components/KeyboardInputDialog';
import { PinInput, type PinInputRef } from '#/components/PinInput';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { glyphOn } from '#/components/theme/contrast';
import { Metrics } from '#/components/theme/metrics';
import { serverTime } from '#/core/api/client';
import { useTexts } from '#/core/i18n';
import type { DialogHandle, PinInputDialogOptions } from '#/core/utils/dialogs';
import { appState } from '#/platform/appState';

/** Whole seconds until `end`, by the server's clock. */
const secondsTo = (end: PinInputDialogOptions['suspendedUntil']) =>
  end ? Math.max(0, Math.trunc((new Date(end).valueOf() - serverTime().valueOf()) / 1000)) : 0;

type PinEntryProps = PinInputDialogOptions & { label: string };

/** PIN input that is disabled while the backend has suspended PIN entry. */
function PinEntry({ label, suspendedUntil, remainingPinAttempts, onFulfill, onDismiss }: PinEntryProps) {
  const t = useTexts();
  const cells = useRef<PinInputRef>(null);
  const [suspension, setSuspension] = useState(() => ({ from: serverTime(), seconds: secondsTo(suspendedUntil) }));
  const { from, seconds } = suspension;
  useEffect(() => {
    if (!seconds) {
      cells.current?.focus();
      return;
    }
    const refresh = () => setSuspension({ from: serverTime(), seconds: secondsTo(suspendedUntil) });
    const timer = setTimeout(refresh, seconds * 1000);
    // Timers are paused in the background, so recompute when the app state changes.
    const unsubscribe = appState.onChange(refresh);
    return () => {
      clearTimeout(timer);
      unsubscribe();
    };
  }, [seconds, suspendedUntil]);
  const hasMessage = seconds > 0 || typeof remainingPinAttempts === 'number';
  return (
    <View style={[styles.entry, !hasMessage && styles.short]}>
      <PinInput
        ref={cells}
        accessibilityLabel={label}
        autoFocus={!seconds}
        disabled={seconds > 0}
        error={seconds ? t('screens.dashboard.widgets.alarm.suspended') : undefined}
        onFulfill={onFulfill}
        onSubmitEditing={onDismiss}
      />
      {seconds > 0 ? (
        <Countdown key={from.valueOf()} timestamp={from} countdownDuration={seconds} textColor={Colors.secondaryText} />
      ) : (
        typeof remainingPinAttempts === 'number' && (
          <Typography colorVariant="secondaryText" style={styles.attempts}>
            {t('screens.dashboard.widgets.alarm.remainingPinAttempts', { remainingPinAttempts })}
          </Typography>
        )
      )}
    </View>
  );
}

type State = { visible: boolean; options: PinInputDialogOptions; opened: number };

/** The global alarm PIN dialog. Mounted once and opened through `PinInputService`. */
export function PinInputDialog({ ref }: { ref?: Ref<DialogHandle<PinInputDialogOptions>> }) {
  const t = useTexts();
  const [{ visible, options, opened }, setState] = useState<State>({ visible: false, options: {}, opened: 0 });
  const hide = () => setState((previous) => ({ ...previous, visible: false, options: {} }));
  useImperativeHandle(ref, () => ({
    show: (next) =>
      setState((previous) => ({
        visible: true,
        options: { ...previous.options, ...next },
        opened: previous.opened + (previous.visible ? 0 : 1),
      })),
    hide,
    setOptions: (next) => setState((previous) => ({ ...previous, options: { ...previous.options, ...next } })),
    isVisible: visible,
  }));
  const { locationName, description, suspendedUntil, onFulfill } = options;
  const title = t('screens.dashboard.widgets.alarm.yourPin');
  return (
    <KeyboardInputDialog visible={visible} onDismiss={hide} label={title}>
      <View style={styles.head}>
        <View aria-hidden style={styles.badge}>
          <FontelloIcon name="lock" size={28} color={glyphOn(Colors.secondary)} />
        </View>
        <View style={styles.texts}>
          <Typography role="heading" style={styles.title}>
            {title}
          </Typography>
          {locationName && (
            <Typography verbatim colorVariant="secondaryText" style={styles.text}>
              {locationName}
            </Typography>
          )}
          {description && (
            <Typography colorVariant="secondaryText" style={[styles.text, styles.apart]}>
              {description}
            </Typography>
          )}
        </View>
      </View>
      <PinEntry
        // Remount to clear the input and restart the countdown.
        key={`${opened} ${suspendedUntil}`}
        {...options}
        label={title}
        onFulfill={(pin) => {
          onFulfill?.(pin);
          hide();
        }}
      />
    </KeyboardInputDialog>
  );
}

const BADGE = 45;
const styles = StyleSheet.create({
  head: { flexDirection: 'row', marginBottom: 20 },
  badge: {
    width: BADGE,
    height: BADGE,
    borderRadius: BADGE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.secondary,
  },
  texts: { flex: 1, minHeight: BADGE, justifyContent: 'center', marginLeft: Metrics.baseMargin },
  title: { fontSize: 20, lineHeight: 24, fontWeight: 'bold' },
  text: { fontSize: 14, lineHeight: 18 },
  apart: { marginTop: Metrics.tinyMargin },
  entry: { alignItems: 'center' },
  // The input reserves a line for an error; when there is none, count it as margin.
  short: { marginBottom: -Metrics.smallMargin },
  attempts: { fontSize: 12, lineHeight: 16, textAlign: 'center' },
});
