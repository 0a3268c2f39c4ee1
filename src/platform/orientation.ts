import { lockAsync, OrientationLock } from 'expo-screen-orientation';

const locks = {
  portrait: OrientationLock.PORTRAIT_UP,
  'landscape-left': OrientationLock.LANDSCAPE_LEFT,
  'landscape-right': OrientationLock.LANDSCAPE_RIGHT,
};
export type Orientation = keyof typeof locks;

/** Turns the screen, however the phone is held. A phone that refuses stays as it is. */
export const lockOrientation = (to: Orientation): Promise<void> => lockAsync(locks[to]).catch(() => {});
