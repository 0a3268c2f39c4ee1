import type { ComponentProps } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '#/components/ActivityIndicator';
import { Colors } from '#/components/theme/colors';
import { PhoneSwitch } from './PhoneSwitch';

export type SwitchProps = ComponentProps<typeof PhoneSwitch> & {
  /** Shows a spinner in place of the switch. */
  loading?: boolean;
};

export function Switch({ loading = false, disabled = false, 'aria-hidden': hidden, style, ...rest }: SwitchProps) {
  return (
    <View aria-hidden={hidden} style={styles.container}>
      <PhoneSwitch
        color={Colors.switchActive}
        {...rest}
        disabled={disabled || loading}
        style={[loading && styles.hidden, style]}
      />
      {loading && (
        // Swallows a tap that sets the switch back at once, which would otherwise press the row.
        <Pressable accessible={false} tabIndex={-1} style={StyleSheet.absoluteFill}>
          <ActivityIndicator style={StyleSheet.absoluteFill} />
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { alignItems: 'center', justifyContent: 'center' },
  hidden: { opacity: 0 },
});
