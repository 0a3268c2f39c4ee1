import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Modal } from '#/components/Modal';
import { Typography } from '#/components/Typography';
import { Metrics } from '#/components/theme/metrics';
import { NativeThemeIOS } from '#/components/theme/nativeThemeIOS';
import { useTexts } from '#/core/i18n';

const MODAL_MARGIN = 10;
const MODAL_WIDTH = Metrics.screenWidth - 2 * MODAL_MARGIN;

const { borderRadius, buttonHeight, buttonLabelSize, colors } = NativeThemeIOS;

const PickerHeaderIOS = ({ label }: { label: string }) => (
  <View style={styles.header}>
    <Typography verbatim role="heading" style={styles.title}>
      {label}
    </Typography>
  </View>
);

type SheetButtonProps = { label: string; onPress: () => void; cancels?: boolean };
const SheetButton = ({ label, onPress, cancels = false }: SheetButtonProps) => (
  <Pressable
    role="button"
    onPress={onPress}
    style={({ pressed }) => [styles.button, cancels ? styles.apart : styles.joined, pressed && styles.pressed]}
  >
    <Typography style={[styles.label, cancels && styles.cancel]}>{label}</Typography>
  </Pressable>
);

export type BottomSheetIOSProps = {
  open: boolean;
  headerTitle?: string;
  children?: ReactNode;
  submitButtonLabel?: string;
  onSubmit?: () => void;
  cancelButtonLabel?: string;
  onCancel?: () => void;
  /** Called after the closing animation. */
  onDismiss?: () => void;
};

/** iOS-style bottom sheet: a card with a confirm button, and a separate cancel button. */
export function BottomSheetIOS({
  open,
  headerTitle,
  children,
  submitButtonLabel,
  onSubmit,
  cancelButtonLabel,
  onCancel,
  onDismiss,
}: BottomSheetIOSProps) {
  const t = useTexts();
  const { bottom } = useSafeAreaInsets();
  return (
    <Modal
      visible={open}
      onDismiss={onDismiss}
      label={headerTitle ?? t('accessibility.options')}
      contentStyle={styles.sheet}
    >
      {({ close }) => (
        <>
          <View style={styles.card}>
            {headerTitle && <PickerHeaderIOS label={headerTitle} />}
            {children}
            <SheetButton
              label={submitButtonLabel ?? t('confirm')}
              onPress={() => {
                close();
                onSubmit?.();
              }}
            />
          </View>
          <View style={bottom > 0 && styles.aboveIndicator}>
            <SheetButton
              cancels
              label={cancelButtonLabel ?? t('cancel')}
              onPress={() => {
                close();
                onCancel?.();
              }}
            />
          </View>
        </>
      )}
    </Modal>
  );
}

const line = { borderColor: colors.border };
const styles = StyleSheet.create({
  sheet: { width: MODAL_WIDTH, alignSelf: 'center', marginVertical: MODAL_MARGIN },
  card: { flexShrink: 1, borderRadius, overflow: 'hidden', backgroundColor: '#fff', marginBottom: 8 },
  header: { padding: 14, borderBottomWidth: StyleSheet.hairlineWidth, ...line },
  title: { fontSize: 14, lineHeight: 18, textAlign: 'center', color: colors.actionSheetHeader },
  button: { height: buttonHeight, padding: 10, justifyContent: 'center', backgroundColor: '#fff' },
  joined: { borderTopWidth: StyleSheet.hairlineWidth, ...line },
  apart: { borderRadius },
  pressed: { backgroundColor: colors.underlayColor },
  label: { fontSize: buttonLabelSize, lineHeight: 25, textAlign: 'center', color: colors.systemBlue.light },
  cancel: { fontWeight: '600' },
  aboveIndicator: { marginBottom: 20 },
});
