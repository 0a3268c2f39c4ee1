import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomSheetIOS } from '#/components/BottomSheetIOS';
import { Typography } from '#/components/Typography';
import { Metrics } from '#/components/theme/metrics';
import { NativeThemeIOS } from '#/components/theme/nativeThemeIOS';
import { Wheel, type WheelHandle } from '#/components/Wheel';

export type WheelPickerIOSProps = {
  visible: boolean;
  /** The wheel resets to this value each time it opens. */
  value?: number;
  data: readonly { label: string; value: number | string }[];
  /** The unit, beside the wheel. */
  itemLabel?: string;
  headerText?: string;
  confirmText?: string;
  cancelText?: string;
  onValueChange: (value: number) => void;
  onDismiss?: () => void;
  /** The cancel button reports the wheel's value, too. */
  submitOnCancel?: boolean;
};

/** A sheet with a wheel of numbers. */
export function WheelPickerIOS({
  visible,
  value,
  data,
  itemLabel,
  headerText,
  confirmText,
  cancelText,
  onValueChange,
  onDismiss,
  submitOnCancel = false,
}: WheelPickerIOSProps) {
  const [wheel, setWheel] = useState({ visible, value });
  if (wheel.visible !== visible) setWheel({ visible, value });
  const handle = useRef<WheelHandle<number>>(null);
  const items = data.map((entry) => ({ ...entry, value: Number(entry.value) }));
  const report = () => {
    const shown = handle.current?.shown();
    // If `value` matches no item, the wheel shows the first one.
    const chosen = items.find((item) => item.value === shown) ?? items[0];
    if (chosen) onValueChange(chosen.value);
  };
  return (
    <BottomSheetIOS
      open={visible}
      headerTitle={headerText}
      submitButtonLabel={confirmText}
      onSubmit={report}
      cancelButtonLabel={cancelText}
      onCancel={submitOnCancel ? report : undefined}
      onDismiss={onDismiss}
    >
      <View style={styles.row}>
        <Wheel
          ref={handle}
          items={items}
          value={wheel.value}
          onChange={(next) => setWheel({ visible, value: next })}
          label={headerText}
          style={styles.wheel}
        />
        {itemLabel && <Typography style={styles.unit}>{itemLabel}</Typography>}
      </View>
    </BottomSheetIOS>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: Metrics.baseMargin },
  wheel: { flex: 1 },
  unit: { marginLeft: Metrics.doubleBaseMargin, fontSize: 16, lineHeight: NativeThemeIOS.pickerItemHeight },
});
