import { StyleSheet, View } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { ActivityIndicator } from '#/components/ActivityIndicator';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { glyphOn } from '#/components/theme/contrast';
import { primaryMark } from '#/components/theme/marks';
import { Metrics } from '#/components/theme/metrics';
import { EditionConfig } from '#/core/config';

export type OptionButtonProps = {
  children: string;
  onPress: () => void;
  outlined?: boolean;
  loading?: boolean;
  disabled?: boolean;
  testID?: string;
  accessibilityLabel?: string;
};

/** A button whose label wraps, for options that are whole sentences. `Button` cuts its label to one line. */
export function OptionButton({ children, outlined, loading = false, disabled = false, ...rest }: OptionButtonProps) {
  const enabledColor = outlined ? primaryMark : glyphOn(Colors.primary);
  const color = disabled ? Colors.disabledText : enabledColor;
  return (
    <TouchableRipple
      borderless
      accessibilityRole="button"
      // A label replaces the visible text for screen readers.
      accessibilityHint={rest.accessibilityLabel && children}
      aria-busy={loading}
      disabled={disabled}
      {...rest}
      style={[styles.button, disabled && styles.disabled, outlined && [styles.outlined, { borderColor: color }]]}
    >
      <View style={styles.content}>
        {loading && <ActivityIndicator size="small" color={color} />}
        <Typography style={[styles.label, { color }]}>{children}</Typography>
      </View>
    </TouchableRipple>
  );
}

const styles = StyleSheet.create({
  button: { borderRadius: EditionConfig.buttonBorderRadius, backgroundColor: Colors.primary },
  disabled: { backgroundColor: 'rgba(0,0,0,0.12)' },
  outlined: { borderWidth: StyleSheet.hairlineWidth, backgroundColor: 'transparent' },
  content: {
    minHeight: Math.max(44, EditionConfig.buttonHeight),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Metrics.smallMargin,
    padding: Metrics.smallMargin,
  },
  label: {
    flexShrink: 1,
    fontSize: 13,
    lineHeight: 16,
    fontWeight: '500',
    letterSpacing: 0.4,
    textAlign: 'center',
    textTransform: EditionConfig.buttonLabelUppercase ? 'uppercase' : 'none',
  },
});
