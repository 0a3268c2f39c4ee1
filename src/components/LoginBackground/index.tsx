import { ImageBackground, type ImageSourcePropType, StyleSheet, type ViewProps } from 'react-native';
import { GradientHelper, type GradientHelperProps } from '#/components/AnimatedGradient/GradientHelper';
import { Colors } from '#/components/theme/colors';
import { contrast } from '#/components/theme/contrast';
import { Metrics } from '#/components/theme/metrics';
import { EditionConfig } from '#/core/config';
import { StatusBar } from '#/platform/statusBar';

const [top, bottom] = Colors.loginBackground
  ? [Colors.loginBackground, Colors.loginBackground]
  : Colors.gradient.secondary;

/** True if white has more contrast on the colour than black. */
const isDarkColour = (colour: string) => contrast('#fff', colour) > contrast('#000', colour);

/** Whether texts on the sign-in background have to be light. */
export const isLoginBackgroundDark =
  EditionConfig.lightLoginPageContent || isDarkColour(Colors.loginBackground ?? Colors.secondary);

/** Fills its parent; the content begins below the status bar. */
export const GradientBackground = ({ style, ...rest }: Omit<GradientHelperProps, 'color1' | 'color2'>) => (
  <GradientHelper {...rest} color1={top} color2={bottom} style={[styles.fill, style]} />
);

type LoginViewBackgroundProps = ViewProps & {
  /** The background is dark, so the status bar keeps its light content. */
  dark?: boolean;
  /** A picture in place of the gradient. */
  source?: ImageSourcePropType;
};

/** Background of the signed-out screens. */
export const LoginViewBackground = ({ dark = false, source, style, ...rest }: LoginViewBackgroundProps) => (
  <>
    {!dark && <StatusBar colour={top} content="dark" />}
    {source ? (
      <ImageBackground {...rest} source={source} style={[styles.fill, style]} />
    ) : (
      <GradientBackground {...rest} style={style} />
    )}
  </>
);

const styles = StyleSheet.create({
  fill: { flex: 1, paddingTop: Metrics.statusBarHeight },
});
