import { lockAsync, OrientationLock } from 'expo-screen-orientation';

const locks = {
  portrait: OrientationLock.PORTRAIT_UP,
  'landscape-left': OrientationLock.LANDSCAPE_LEFT,
  'landscape-right': OrientationLock.LANDSCAPE_RIGHT,
};
export type Orientation = keyof typeof locks;

/** Locks the screen orientation. Failures are ignored. */
export const lockOrientation = (to: Orientation): Promise<void> => lockAsync(locks[to]).catch(() => {});
