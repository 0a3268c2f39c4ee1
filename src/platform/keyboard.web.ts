import { Keyboard } from 'react-native';
import type { keyboard as native } from './keyboard';

const never = () => () => {};

export const keyboard: typeof native = { onShow: never, onHide: never, dismiss: () => Keyboard.dismiss() };
