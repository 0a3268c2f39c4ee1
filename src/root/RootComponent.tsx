import { useEffect, useLayoutEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { Alert } from '#/components/Alert';
import { AnimatedSplashScreen } from '#/components/AnimatedSplashScreen';
import { FloatingIndicator } from '#/components/FloatingIndicator';
import { GlobalPasswordInputDialog } from '#/components/GlobalPasswordInputDialog';
import { PinInputDialog } from '#/components/PinInputDialog';
import { EditionConfig } from '#/core/config';
import type { Api } from '#/core/config/environment';
import { type RootState, useAppSelector } from '#/core/store/rootState';
import { PasswordInputService, PinInputService } from '#/core/utils/dialogs';
import { AppNavigator } from '#/navigation';
import { NotificationProvider } from '#/notifications/NotificationProvider';
import { bugReporter } from '#/platform/bugReporter';
import { splash } from '#/platform/splash';
import { DoorCodeInputDialog } from '#/screens/deviceDetails/doorLock/DoorCodeInputDialog';
import { AppLayers } from './AppLayers';
import { startUp } from './startUp';

// React Compiler takes an object whose member is passed as `ref` for a ref itself.
const { setPinInputRef } = PinInputService;
const { setPasswordInputRef } = PasswordInputService;

const banners: Partial<Record<Api, { text: string; color: string }>> = {
  TEST: { text: 'Test API enabled', color: '#FFFF00' },
  INTERNAL: { text: 'Internal API enabled', color: '#ff3c00' },
};

function ApiBanner() {
  const banner = useAppSelector(({ app }) => banners[app.api]);
  if (!banner || !EditionConfig.enableApiIndicators) return null;
  return <FloatingIndicator color={banner.color}>{banner.text}</FloatingIndicator>;
}

/** Runs the start-up steps and mounts what lives as long as the app: the navigator and the global dialogs. */
export function RootComponent() {
  const store = useStore<RootState>();
  const [initialized, setInitialized] = useState(false);
  // Not on import: a background push message also runs the entry file.
  useLayoutEffect(() => {
    startUp(store);
    setInitialized(true);
  }, [store]);
  // With a session, the splash screen stays until the user's first screen hides it.
  const signedOut = useAppSelector(({ auth }) => !auth.isAuthenticated && !auth.restoringSession);
  useEffect(() => {
    if (initialized && signedOut) splash.hide();
  }, [initialized, signedOut]);

  return (
    <NotificationProvider initialized={initialized}>
      <AppLayers>
        {initialized && <AppNavigator onRouteChange={bugReporter.navigated} />}
        <ApiBanner />
        <Alert />
        <PinInputDialog ref={setPinInputRef} />
        <GlobalPasswordInputDialog ref={setPasswordInputRef} />
        <DoorCodeInputDialog />
        <AnimatedSplashScreen />
      </AppLayers>
    </NotificationProvider>
  );
}
