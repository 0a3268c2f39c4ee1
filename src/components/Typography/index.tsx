import type { Ref } from 'react';
import { Animated, Text, type TextProps } from 'react-native';
import { Colors } from '#/components/theme/colors';
import { readable } from '#/components/theme/contrast';
import { formatText } from './formatText';
import { injectFontFamily } from './injectFontFamily';

export { formatRuns } from './formatText';
export { injectFontFamily } from './injectFontFamily';

export type TypographyColorVariant =
  | 'primary'
  | 'secondary'
  | 'accent'
  | 'positive'
  | 'negative'
  | 'primaryText'
  | 'secondaryText'
  | 'hintText'
  | 'disabledText'
  | 'auxiliary'
  | 'auxiliaryLight';

const brandVariants = [
  'primary',
  'secondary',
  'accent',
  'positive',
  'negative',
  'auxiliary',
  'auxiliaryLight',
] as const;
const brandColours = Object.fromEntries(brandVariants.map((variant) => [variant, readable(Colors[variant])]));

export type TypographyProps = TextProps & {
  colorVariant?: TypographyColorVariant;
  /** For text nested in another `Typography`. */
  inheritColorFromParent?: boolean;
  /** URL that the tagged runs open. */
  link?: string;
  /** Skips tag parsing. Use it for data such as user-entered names, which may contain angle brackets. */
  verbatim?: boolean;
  ref?: Ref<Text>;
};

/** The app's text component: the edition's font, a colour by role, and the translations' inline tags. */
export function Typography({
  colorVariant = 'primaryText',
  inheritColorFromParent = false,
  link,
  verbatim = false,
  'aria-live': live,
  style,
  children,
  ...rest
}: TypographyProps) {
  return (
    <Text
      allowFontScaling={false}
      // Native `Text` ignores `aria-live`.
      accessibilityLiveRegion={live === 'off' ? 'none' : live}
      {...rest}
      style={injectFontFamily([
        !inheritColorFromParent && { color: brandColours[colorVariant] ?? Colors[colorVariant] },
        style,
      ])}
    >
      {typeof children === 'string' && !verbatim ? formatText(children, link) : children}
    </Text>
  );
}

/** `Typography` that accepts animated styles. */
export const AnimatedTypography = Animated.createAnimatedComponent(Typography);
