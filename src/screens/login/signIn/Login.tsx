import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { formatError } from '#/core/errors/format';
import { NavigationService } from '#/core/navigation';
import type { ScreenProps } from '#/core/navigation/navigators';
import { onDemand } from '#/core/navigation/onDemand';
import { useAppSelector } from '#/core/store/rootState';
import { useInternetRestored } from '#/core/utils/hooks/useInternetReachable';
import { useSnackbar } from '#/core/utils/hooks/useSnackbar';
import { showSnackbar } from '#/core/utils/snackbar';
import { LoginFrame, LogoContainer, StyledLogo } from '../frame';
import { authErrors, repeatFetchUser, selectRestoringSession } from '../state/auth';

/** On demand: every start passes through this screen, and one with a session needs no form libraries. */
export const SignIn = onDemand(() => import('./SignIn'), 'SignIn');

export function Login({ route: { params } }: ScreenProps<'Login'>) {
  const restoringSession = useAppSelector(selectRestoringSession);
  // A start can fail before this screen has mounted.
  const snackbar = useSnackbar([{ ...authErrors, includeStored: true }]);
  useSignOutReason(params?.error);
  const dispatch = useDispatch();
  useInternetRestored(() => dispatch(repeatFetchUser()));

  return (
    <LoginFrame {...snackbar} snackbarId="SignInSnackbar" snackbarLabel="SignInSnackbar">
      {restoringSession ? (
        <LogoContainer>
          <StyledLogo />
        </LogoContainer>
      ) : (
        <SignIn email={params?.email} />
      )}
    </LoginFrame>
  );
}

/** Shows the error with which a sign-out opened the screen, once. */
function useSignOutReason(error: number | undefined) {
  useEffect(() => {
    if (!error) return;
    showSnackbar(formatError(error));
    NavigationService.setParams<'Login'>({ error: undefined });
  }, [error]);
}
