import type { ComponentProps, ComponentType } from 'react';
import type { OpaqueColorValue, StyleProp, TextStyle, ViewStyle } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { Colors } from '#/components/theme/colors';
import { whiteGlyphOn, withAlpha } from '#/components/theme/contrast';
import { runtime } from '#/platform/runtime';

type IconProps<Name> = {
  name: Name;
  'aria-hidden'?: boolean;
  size?: number;
  color?: string | OpaqueColorValue;
  style?: StyleProp<TextStyle>;
};
type IconSet<Name> = ComponentType<IconProps<Name>> & { getFontFamily?: () => string };

export type IconButtonProps<Name> = Omit<ComponentProps<typeof TouchableRipple>, 'children' | 'style'> & {
  icon: Name;
  color?: string;
  size?: number;
  style?: StyleProp<ViewStyle>;
};

// White icons sit on the primary colour, usually in a header.
const rim = whiteGlyphOn(Colors.primary);

// This set's glyphs sit one point too low in a box of their own height.
const hangingSets = ['Material Design Icons', 'material-community'];

/** Creates a round icon button component for an icon set. */
export function withCustomIconLibrary<Name extends string>(Icon: IconSet<Name>) {
  const hangs = hangingSets.includes(Icon.getFontFamily?.() ?? '') ? 1 : 0;
  return function IconButton({
    icon,
    color = Colors.primaryIcon,
    size = 24,
    disabled = false,
    style,
    ...rest
  }: IconButtonProps<Name>) {
    const side = size * 1.5;
    const height = size - hangs;
    return (
      <TouchableRipple
        borderless
        centered
        disabled={disabled}
        rippleColor={withAlpha(color, 0.32)}
        accessibilityRole="button"
        accessibilityState={{ disabled: Boolean(disabled) }}
        hitSlop={Math.max(runtime.os === 'android' ? 10 : 6, (44 - side) / 2)}
        // VoiceOver would touch the middle otherwise, where something else may float above the button.
        onAccessibilityTap={disabled ? undefined : (rest.onPress as () => void)}
        {...rest}
        style={[
          {
            width: side,
            height: side,
            borderRadius: side / 2,
            alignItems: 'center',
            justifyContent: 'center',
            overflow: 'hidden',
            opacity: disabled ? 0.32 : 1,
          },
          style,
        ]}
      >
        <Icon
          aria-hidden
          name={icon}
          size={size}
          color={color}
          // Some icon fonts' line height exceeds the glyph, which would push it off centre.
          style={[{ width: size, height, lineHeight: height }, color === Colors.primaryTextLight && rim]}
        />
      </TouchableRipple>
    );
  };
}
