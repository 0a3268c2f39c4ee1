import type { Ref } from 'react';
import { Animated, Text, type TextProps } from 'react-native';
import { Colors } from '#/components/theme/colors';
import { formatText } from './formatText';
import { injectFontFamily } from './injectFontFamily';

export { formatText } from './formatText';
export { injectFontFamily, normalizeFontWeightValue } from './injectFontFamily';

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

export type TypographyProps = TextProps & {
  colorVariant?: TypographyColorVariant;
  /** For runs inside another text. */
  inheritColorFromParent?: boolean;
  /** What the tagged runs open. */
  link?: string;
  /** The text is data, such as a name that someone typed: it is drawn as it is, angle brackets and all. */
  verbatim?: boolean;
  ref?: Ref<Text>;
};

/** Every text of the app: the edition's typeface, a colour by role, and the inline tags of the text tables. */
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
      // Of a text, phones know it by this name only.
      accessibilityLiveRegion={live === 'off' ? 'none' : live}
      {...rest}
      style={injectFontFamily([!inheritColorFromParent && { color: Colors[colorVariant] }, style])}
    >
      {typeof children === 'string' && !verbatim ? formatText(children, link) : children}
    </Text>
  );
}

/** The same, with a style that may hold animated values. */
export const AnimatedTypography = Animated.createAnimatedComponent(Typography);
