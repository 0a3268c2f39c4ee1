import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomSheetIOS } from '#/components/BottomSheetIOS';
import { Dialog } from '#/components/Dialog';
import { DialogButtons } from '#/components/DialogButtons';
import { Typography } from '#/components/Typography';
import { Metrics } from '#/components/theme/metrics';
import { Wheel, type WheelHandle } from '#/components/Wheel';
import { useTexts } from '#/core/i18n';
import { runtime } from '#/platform/runtime';
import { hoursAndMinutes, LAST_TIME, minutesOf, wheelsFor, within } from './times';

export type TimePickerProps = {
  open: boolean;
  /** Shown on opening and after each confirmation. In minutes since midnight, like `min` and `max`. */
  time: number;
  min?: number;
  max?: number;
  title: string;
  /** Return false if the time was corrected: Android's dialog then stays open and shows the new `time`. */
  onConfirm: (time: number) => boolean;
  onDismiss: () => void;
};

const twoDigits = (number: number) => ({ value: number, label: String(number).padStart(2, '0') });

/** Hour and minute wheels: a sheet on iOS, a dialog on Android. */
export function TimePicker({ open, time, min = 0, max = LAST_TIME, title, onConfirm, onDismiss }: TimePickerProps) {
  const t = useTexts();
  const [turned, setTurned] = useState<number>();
  if (!open && turned !== undefined) setTurned(undefined);
  const now = within(turned ?? time, min, max);
  const { hours, minutes } = hoursAndMinutes(now);
  const offered = wheelsFor(now, min, max);
  const hourWheel = useRef<WheelHandle<number>>(null);
  const minuteWheel = useRef<WheelHandle<number>>(null);
  const confirm = () => {
    // A wheel that still rolls has not called `onChange` yet.
    const shown = minutesOf(hourWheel.current?.shown() ?? hours, minuteWheel.current?.shown() ?? minutes);
    setTurned(undefined);
    // The iOS sheet calls `onDismiss` itself, after its animation.
    if (onConfirm(within(shown, min, max)) && runtime.os === 'android') onDismiss();
  };
  const wheels = (
    <View style={styles.wheels}>
      <Wheel
        ref={hourWheel}
        items={offered.hours.map(twoDigits)}
        value={hours}
        onChange={(hour) => setTurned(minutesOf(hour, minutes))}
        label={t('timePicker.hoursLabel')}
        style={styles.wheel}
      />
      <Typography aria-hidden style={styles.colon}>
        :
      </Typography>
      <Wheel
        // Remount when the hour at a limit offers fewer minutes.
        key={`${offered.minutes[0]}-${offered.minutes.length}`}
        ref={minuteWheel}
        items={offered.minutes.map(twoDigits)}
        value={minutes}
        onChange={(minute) => setTurned(minutesOf(hours, minute))}
        label={t('timePicker.minuteLabelShort')}
        style={styles.wheel}
      />
    </View>
  );
  if (runtime.os === 'ios') {
    return (
      <BottomSheetIOS open={open} headerTitle={title} onSubmit={confirm} onDismiss={onDismiss}>
        {wheels}
      </BottomSheetIOS>
    );
  }
  return (
    <Dialog
      bare
      visible={open}
      onDismiss={onDismiss}
      title={title}
      actions={
        <DialogButtons onCancel={onDismiss} onPress={confirm}>
          {t('confirm')}
        </DialogButtons>
      }
    >
      {wheels}
    </Dialog>
  );
}

const styles = StyleSheet.create({
  wheels: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: Metrics.smallMargin,
  },
  wheel: { width: 88 },
  colon: { fontSize: 20, lineHeight: 25 },
});
