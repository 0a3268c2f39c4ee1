import * as SplashScreen from 'expo-splash-screen';

// Importing this module keeps the splash screen visible until `hide`.
SplashScreen.preventAutoHideAsync().catch(() => {});

export const splash = { hide: () => SplashScreen.hide() };
