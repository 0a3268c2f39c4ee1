import type { ReactNode, Ref } from 'react';
import { Animated, Text, type TextProps } from 'react-native';
import { Colors } from '#/components/theme/colors';
import { readable } from '#/components/theme/contrast';
import { useDidMountEffect } from '#/core/utils/hooks/effects';
import { announce, speaksChanges } from '#/platform/announce';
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

/** Announces each new text, where the system does not. */
function ChangeAnnouncer({ text }: { text: ReactNode }) {
  useDidMountEffect(() => {
    if (typeof text === 'string' && text) announce(text);
  }, [text]);
  return null;
}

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
  const announced = live !== undefined && live !== 'off' && !speaksChanges(rest.accessibilityLabel);
  const content = typeof children === 'string' && !verbatim ? formatText(children, link) : children;
  return (
    <Text
      allowFontScaling={false}
      // Native `Text` ignores `aria-live`.
      accessibilityLiveRegion={live === 'off' || announced ? 'none' : live}
      {...rest}
      style={injectFontFamily([
        !inheritColorFromParent && { color: brandColours[colorVariant] ?? Colors[colorVariant] },
        style,
      ])}
    >
      {announced ? (
        <>
          {content}
          <ChangeAnnouncer text={children} />
        </>
      ) : (
        content
      )}
    </Text>
  );
}

/** `Typography` that accepts animated styles. */
export const AnimatedTypography = Animated.createAnimatedComponent(Typography);
