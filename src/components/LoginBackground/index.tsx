import { ImageBackground, type ImageSourcePropType, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GradientHelper, type GradientHelperProps } from '#/components/AnimatedGradient/GradientHelper';
import { Colors } from '#/components/theme/colors';
import { contrast, whiteTextOn } from '#/components/theme/contrast';
import { EditionConfig } from '#/core/config';
import { useScreenFocused } from '#/core/navigation/useScreenFocused';
import { StatusBar } from '#/platform/statusBar';

const [top, bottom] = Colors.loginBackground
  ? [Colors.loginBackground, Colors.loginBackground]
  : Colors.gradient.secondary;

/** Mid tones count as dark: the grey outlines and labels of the light form vanish on them. */
const isDarkColour = (colour: string) => contrast('#fff', colour) >= 3;

/** Whether texts on the sign-in background have to be light. */
export const isLoginBackgroundDark =
  EditionConfig.lightLoginPageContent || isDarkColour(Colors.loginBackground ?? Colors.secondary);

/** Style of a text at the lower end of the sign-in background. */
export const lowerLoginText = isLoginBackgroundDark ? whiteTextOn(bottom) : { color: Colors.secondaryText };

/** Whether a fill is too close to the sign-in background to stand out from it. */
export const blendsIntoLogin = (fill: string) => contrast(fill, top) < 1.1;

/** Fills the parent; the content begins below the status bar. */
const useFillStyle = () => ({ flex: 1, paddingTop: useSafeAreaInsets().top });

export function GradientBackground({ style, ...rest }: Omit<GradientHelperProps, 'color1' | 'color2'>) {
  const fill = useFillStyle();
  return <GradientHelper {...rest} color1={top} color2={bottom} style={[fill, style]} />;
}

type LoginViewBackgroundProps = ViewProps & {
  /** The background is dark, so the status bar keeps its light content. */
  dark?: boolean;
  /** A picture in place of the gradient. */
  source?: ImageSourcePropType;
};

/** Background of the signed-out screens. */
export function LoginViewBackground({ dark = false, source, style, ...rest }: LoginViewBackgroundProps) {
  // A screen that opens above this one has its own header colour.
  const focused = useScreenFocused();
  const fill = useFillStyle();
  return (
    <>
      {!dark && focused && <StatusBar colour={top} content="dark" />}
      {source ? (
        <ImageBackground {...rest} source={source} style={[fill, style]} />
      ) : (
        <GradientBackground {...rest} style={style} />
      )}
    </>
  );
}
