import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SmallSpacer } from '#/components/Spacer';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { markColour, whiteTextOn } from '#/components/theme/contrast';
import { useTexts } from '#/core/i18n';
import { spokenName } from '#/core/utils/spokenName';

export const DEVICE_STATUS_BUTTON_WIDTH = 64;
const HEIGHT = 32;

type StatusButtonProps = {
  active: boolean;
  /** Keeps the button pressable while it is active. */
  allowUnselect?: boolean;
  disabled?: boolean;
  subject?: string;
  onPress: () => void;
  children: string;
};

// An accent with too little contrast on white would make the active button look disabled.
const chosen = markColour(Colors.accent, Colors.switchActive);

function StatusButton({
  active,
  allowUnselect = false,
  disabled = false,
  subject,
  onPress,
  children,
}: StatusButtonProps) {
  const colour = disabled ? Colors.primaryIcon : chosen;
  return (
    <Pressable
      role="radio"
      aria-checked={active}
      aria-label={spokenName(children, subject)}
      disabled={disabled || (active && !allowUnselect)}
      hitSlop={{ top: 6, bottom: 6, left: 4, right: 4 }}
      onPress={onPress}
      style={({ pressed }) => [
        styles.pill,
        { borderColor: colour },
        active && { backgroundColor: colour },
        active && disabled && styles.plain,
        pressed && styles.pressed,
      ]}
    >
      <Typography
        style={[styles.label, active ? whiteTextOn(colour) : { color: markColour(colour, Colors.primaryText) }]}
      >
        {children}
      </Typography>
    </Pressable>
  );
}

export type DeviceStatusSwitchProps = {
  /** Without a value neither button is active. */
  value?: boolean | null;
  onChange: (on: boolean) => void;
  disabled?: boolean;
  allowUnselect?: boolean;
  /** What it switches, for screen readers. */
  subject?: string;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Off/on selector for a device's target state. */
export function DeviceStatusSwitch({ value, onChange, containerStyle, ...rest }: DeviceStatusSwitchProps) {
  const t = useTexts();
  return (
    <View role="radiogroup" style={[styles.row, containerStyle]}>
      <StatusButton {...rest} active={value === false} onPress={() => onChange(false)}>
        {t('screens.automation.deviceStatusSwitch.offLabel').toUpperCase()}
      </StatusButton>
      <SmallSpacer vertical />
      <StatusButton {...rest} active={value === true} onPress={() => onChange(true)}>
        {t('screens.automation.deviceStatusSwitch.onLabel').toUpperCase()}
      </StatusButton>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  pill: {
    width: DEVICE_STATUS_BUTTON_WIDTH,
    height: HEIGHT,
    borderRadius: HEIGHT / 2,
    borderWidth: StyleSheet.hairlineWidth,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#fff',
  },
  plain: { borderWidth: 0 },
  pressed: { opacity: 0.6 },
  label: { fontSize: 14, lineHeight: 18, letterSpacing: 0.4 },
});
