import { Pressable, StyleSheet } from 'react-native';
import { FieldIcon } from '#/components/FieldFrame';
import { useTexts } from '#/core/i18n';

type EyeButtonProps = { hidden: boolean; toggle: () => void; label?: string; color?: string };

/** Toggles the masking of a secure text field. */
export function EyeButton({ hidden, toggle, label, color }: EyeButtonProps) {
  const t = useTexts();
  return (
    <Pressable
      role="switch"
      aria-label={t('accessibility.reveal', { label: label ?? t('password') })}
      aria-checked={!hidden}
      hitSlop={10}
      onPress={toggle}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <FieldIcon name={hidden ? 'visibility' : 'visibility-off'} color={color} />
    </Pressable>
  );
}

const styles = StyleSheet.create({ pressed: { opacity: 0.5 } });
