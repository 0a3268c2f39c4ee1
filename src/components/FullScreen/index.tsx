import { StyleSheet } from 'react-native';
import { DoubleTapGuard } from '#/components/DoubleTapGuard';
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
