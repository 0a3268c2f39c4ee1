import { Portal } from 'react-native-paper';

/** Renders its children above every screen. They lose the screen's contexts, so pass data as props. */
export { Portal };
