import { type ReactNode, type Ref, useEffect, useRef } from 'react';
import { Animated, Text, type TextProps } from 'react-native';
import { Colors } from '#/components/theme/colors';
import { readable } from '#/components/theme/contrast';
import { announce, speaksChanges, textLabel } from '#/platform/announce';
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

/** Announces each new text, where the system does not. The first one only of an alert. */
function Announcer({ text, alert }: { text: ReactNode; alert: boolean }) {
  const previous = useRef(alert ? undefined : text);
  useEffect(() => {
    if (text === previous.current) return;
    previous.current = text;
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
  const alert = rest.role === 'alert';
  const announced = (alert || (live !== undefined && live !== 'off')) && !speaksChanges(rest);
  const content = typeof children === 'string' && !verbatim ? formatText(children, link) : children;
  return (
    <Text
      allowFontScaling={false}
      // Native `Text` ignores `aria-live`.
      accessibilityLiveRegion={live === 'off' || announced ? 'none' : live}
      // VoiceOver would stop at an empty line.
      accessible={children || children === 0 ? undefined : false}
      {...rest}
      accessibilityLabel={textLabel(rest)}
      style={injectFontFamily([
        !inheritColorFromParent && { color: brandColours[colorVariant] ?? Colors[colorVariant] },
        style,
      ])}
    >
      {announced ? (
        <>
          {content}
          <Announcer text={children} alert={alert} />
        </>
      ) : (
        content
      )}
    </Text>
  );
}

/** `Typography` that accepts animated styles. */
export const AnimatedTypography = Animated.createAnimatedComponent(Typography);
