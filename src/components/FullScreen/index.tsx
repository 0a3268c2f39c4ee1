import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Frame, type FrameProps } from '#/components/Frame';
import { Body } from '#/components/Frame/Body';
import { Footer } from '#/components/Frame/Footer';
import type { SnackbarProps } from '#/components/Frame/FrameSnackbar';
import { ScreenHeader } from './ScreenHeader';

const kind = {
  snackbarId: 'FullScreenSnackbar',
  eachMessage: true,
  fixedHeader: true,
  scrollsForKeyboard: true,
  toLowerEdge: true,
};

/** The longest time between the taps of a double tap, in milliseconds. */
const DOUBLE_TAP = 300;

/** Takes the second tap of a double tap that has opened the screen. It could unlock the door whose row was tapped. */
function DoubleTapGuard() {
  const [active, setActive] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setActive(false), DOUBLE_TAP);
    return () => clearTimeout(timer);
  }, []);
  return active && <View collapsable={false} style={StyleSheet.absoluteFill} />;
}

/** Frame for screens that fill the display and have their own app bar. */
export const FullScreen = (props: FrameProps & { snackbarProps?: SnackbarProps }) => (
  <>
    <Frame {...props} kind={kind} style={styles.container} />
    <DoubleTapGuard />
  </>
);
FullScreen.Header = ScreenHeader;
FullScreen.Body = Body;
FullScreen.Footer = Footer;

const styles = StyleSheet.create({ container: { flex: 1, backgroundColor: '#fff' } });
