import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors } from '#/components/theme/colors';
import { contrast, glyphOn } from '#/components/theme/contrast';
import { Metrics } from '#/components/theme/metrics';
import { EditionConfig } from '#/core/config';

const { listAddFAB, listAddFabIcon } = Colors;
const iconColour = contrast(listAddFabIcon, listAddFAB) >= 3 ? listAddFabIcon : glyphOn(listAddFAB);

export type StyledFABProps = {
  /** Required, since the button has no text. */
  accessibilityLabel: string;
  onPress: () => void;
  icon?: ComponentProps<typeof MaterialCommunityIcons>['name'];
  /** The icon's colour. */
  color?: string;
  visible?: boolean;
  disabled?: boolean;
  testID?: string;
  style?: StyleProp<ViewStyle>;
};

/** Floating action button at the bottom right of a full screen. End the list under it with `FabSpacer`. */
export function StyledFAB({
  icon = 'plus',
  color = iconColour,
  visible = true,
  disabled = false,
  style,
  ...rest
}: StyledFABProps) {
  const { bottom } = useSafeAreaInsets();
  if (!visible) return null;
  return (
    <View style={[styles.fab, { marginBottom: bottom }, disabled ? styles.disabled : styles.enabled, style]}>
      <TouchableRipple borderless accessibilityRole="button" disabled={disabled} {...rest} style={styles.touchable}>
        <MaterialCommunityIcons aria-hidden name={icon} size={24} color={disabled ? Colors.hintText : color} />
      </TouchableRipple>
    </View>
  );
}
// A frame raises its snackbar above a direct child of this name.
StyledFAB.displayName = 'FAB';

/** Space at the end of a list, so that the button does not cover the last row. */
export function FabSpacer() {
  const { bottom } = useSafeAreaInsets();
  return <View style={[styles.spacer, { marginBottom: bottom }]} />;
}

const size = Metrics.FAB.large;
const styles = StyleSheet.create({
  fab: { position: 'absolute', right: Metrics.baseMargin, bottom: Metrics.baseMargin, borderRadius: size / 2 },
  enabled: {
    backgroundColor: listAddFAB,
    boxShadow: EditionConfig.suppressElevations ? undefined : '0 3px 8px rgba(0,0,0,0.28)',
  },
  disabled: { backgroundColor: '#e0e0e0' },
  touchable: { width: size, height: size, borderRadius: size / 2, alignItems: 'center', justifyContent: 'center' },
  spacer: { height: size + 2 * Metrics.baseMargin },
});
