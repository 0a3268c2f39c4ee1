import type { ReactNode } from 'react';
import { type Animated, PixelRatio, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GradientHelper } from '#/components/AnimatedGradient/GradientHelper';
import { Animation } from '#/components/Animation';
import { searchAnimation } from '#/components/LoaderOverlay/animations';
import { AnimatedTypography } from '#/components/Typography';
import { Colors, Metrics } from '#/components/theme';
import { contrast, textColour, whiteTextOn } from '#/components/theme/contrast';
import { EditionConfig } from '#/core/config';
import { useScreenFocused } from '#/core/navigation/useScreenFocused';
import { useReducedMotion } from '#/platform/motion';
import { StatusBar } from '#/platform/statusBar';

// The look that the open scan and the confirmation share.

const { screenWidth, screenHeight } = Metrics;
const [top, bottom] = Colors.gradient.openScan;

/** These sizes grow with the pixel ratio, up to what a small display has room for. */
const scaled = (size: number, max: number) => Math.min(PixelRatio.getPixelSizeForLayoutSize(size), Math.floor(max));
export const SMALL = scaled(70, 0.25 * screenHeight);
export const LARGE = scaled(120, Math.min(screenWidth, 0.43 * screenHeight));
export const ICON = scaled(18, 0.2 * LARGE);

/** For text on the gradient's lower end, which in one edition is as dark as its text. */
export const footerText = textColour(bottom, Colors.openScanText, '#fff', Colors.openScanText);
/** The style that gives white footer text a shadow where the gradient's lower end is light. */
export const footerLabel = contrast(footerText, '#fff') < 1.1 ? whiteTextOn(bottom) : undefined;
/** The default label of a disabled button is black. */
export const disabledFooterText = contrast('#fff', bottom) >= 3 ? 'rgba(255,255,255,0.5)' : undefined;
/** Where the text cannot be read on the lower end, the gradient starts below the middle. */
const locations = footerText === Colors.openScanText ? undefined : ([0.55, 1] as const);
const paleTop = contrast('#fff', top) < 3;
/** Behind the white text of the dark rows, where the gradient itself starts too pale for it. */
export const rowsBackground = paleTop && !EditionConfig.openScanLightTheme ? bottom : undefined;

/** Fills the frame behind its body and footer. */
export function Gradient() {
  const focused = useScreenFocused();
  return (
    <>
      {focused && <StatusBar colour={top} content={paleTop ? 'dark' : 'light'} />}
      <GradientHelper color1={top} color2={bottom} locations={locations} style={StyleSheet.absoluteFill} />
    </>
  );
}

export function Body({ children, onHeight }: { children: ReactNode; onHeight?: (height: number) => void }) {
  const insets = useSafeAreaInsets();
  return (
    <View
      onLayout={({ nativeEvent }) => onHeight?.(nativeEvent.layout.height)}
      style={[styles.body, { marginTop: insets.top + Metrics.baseMargin }]}
    >
      {children}
    </View>
  );
}

type MessageProps = { children: string; opacity?: Animated.Value; hidden?: boolean };
export const UpperMessage = ({ children, opacity, hidden }: MessageProps) => (
  <AnimatedTypography verbatim aria-hidden={hidden} style={[styles.message, opacity && { opacity }]}>
    {children}
  </AnimatedTypography>
);

const source = searchAnimation(Colors.openScanAnimation);

/** The search animation at its large size, with an icon over its centre. */
export function SearchAnimation({ playing = false, children }: { playing?: boolean; children: ReactNode }) {
  const reduceMotion = useReducedMotion();
  return (
    <View aria-hidden pointerEvents="none" style={styles.box}>
      <View style={styles.animation}>
        <Animation source={source} playing={playing && !reduceMotion} size={LARGE} />
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  message: {
    position: 'absolute',
    zIndex: 1,
    top: scaled(20, 0.06 * screenHeight),
    width: 0.7 * screenWidth,
    color: Colors.openScanText,
    fontSize: EditionConfig.openScanTextSize,
    lineHeight: 24,
    textAlign: 'center',
  },
  box: { width: LARGE, height: LARGE, alignItems: 'center', justifyContent: 'center' },
  animation: { position: 'absolute', width: LARGE, height: LARGE, opacity: EditionConfig.openScanAnimationOpacity },
});
