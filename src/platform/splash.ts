import * as SplashScreen from 'expo-splash-screen';

// Loading this module keeps the splash screen in front until `hide`.
SplashScreen.preventAutoHideAsync().catch(() => {});

export const splash = { hide: () => SplashScreen.hide() };
