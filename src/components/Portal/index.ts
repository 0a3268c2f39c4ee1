import { Portal } from 'react-native-paper';

/** Draws its children above every screen. Only props reach them there: contexts of the screen do not. */
export { Portal };
