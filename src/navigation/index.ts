export { AppNavigator } from './AppNavigator';
export { preloadFirstScreens } from './preload';
