import { NavigationContainer } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { GlobalPasswordInputDialog } from '#/components/GlobalPasswordInputDialog';
import { login } from '#/core/api/client';
import { navigator } from '#/core/navigation';
import { first } from '#/core/navigation/resolver';
import { fetchProfile, setUserDetails } from '#/core/store/user';
import { PasswordInputService } from '#/core/utils/dialogs';
import { runtime } from '#/platform/runtime';
import { Tree } from './samples';

const { setPasswordInputRef } = PasswordInputService;

/** Signs in without the app's own flow, which would navigate to the dashboard. */
function SignedIn({ children }: { children: ReactNode }) {
  const dispatch = useDispatch();
  const [ready, setReady] = useState(false);
  useEffect(() => {
    login(String(runtime.settings.email), String(runtime.settings.password))
      .then(fetchProfile)
      .then((profile) => {
        dispatch(setUserDetails(profile));
        setReady(true);
      });
  }, [dispatch]);
  return ready && children;
}

/** Workbench page that runs the screens' shared hooks against the simulator, as the user of `set=email:…&set=password:…`. */
export default function ScreensPage() {
  return (
    <SignedIn>
      <NavigationContainer ref={navigator} initialState={first(Tree) as never} documentTitle={{ enabled: false }}>
        <Tree />
      </NavigationContainer>
      <GlobalPasswordInputDialog ref={setPasswordInputRef} />
    </SignedIn>
  );
}
