import { expect, test, vi } from 'vitest';
import { simulatedBackend } from '#/testing/backend';

const load = async () => ({
  ...(await import('#/root/store')),
  ...(await import('#/core/api/client')),
  ...(await import('#/core/api/userPool')),
  ...(await import('#/core/store/area/outcome')),
  ...(await import('#/homes')),
  ...(await import('#/platform/cameraService')),
  ...(await import('./auth')),
});
let app: Awaited<ReturnType<typeof load>>;
simulatedBackend(async () => {
  app = await load();
});

test('a lost session leaves nothing behind, even if nobody was read yet and the cameras refuse', async () => {
  await app.setTokens(await app.userPool.signIn('tech@example.com', 'Tech-1234'));
  await app.setCognitoSession();
  const { dispatch, getState } = app.createAppStore({});
  dispatch(app.setRootLocation('villa'));
  vi.spyOn(app.cameraService, 'logout').mockRejectedValue({ code: 110001 });
  expect(await app.outcomeOf(dispatch, app.logout(false, 9013))).toEqual({ done: true, error: null });
  expect(getState().auth).toMatchObject({ isAuthenticated: false, error: 9013 });
  expect(getState().homes.selectedRootId).toBeNull();
  const secrets = ['access_token', 'refresh_token', 'is_cognito_session', 'user_pool_refresh_token'];
  expect(secrets.filter((key) => localStorage.getItem(`secret/${key}`) !== null)).toEqual([]);
});
