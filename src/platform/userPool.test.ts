import { expect, test, vi } from 'vitest';
import { simulatedBackend } from '#/testing/backend';
import { createUserPool, type Session } from './userPool';

simulatedBackend(async () => {});

function open() {
  let session: Session | null = null;
  let now = Date.now();
  const pool = createUserPool({
    clientId: 'app',
    region: 'eu-central-1',
    endpoint: location.origin,
    store: {
      get: () => session,
      set: (next) => {
        session = next;
      },
    },
    now: () => now,
  });
  const pass = (hours: number) => {
    now += hours * 3_600_000;
  };
  return { pool, pass, stored: () => session };
}

test('a temporary password is replaced before anybody is signed in', async () => {
  const { pool, stored } = open();
  await expect(pool.signIn('temp@example.com', 'Temp-1234')).rejects.toMatchObject({ code: 'NEW_PASSWORD_REQUIRED' });
  expect(stored()).toBeNull();
  await pool.completeNewPassword('Fresh-1234', { name: 'temp@example.com' });
  await pool.signOut();
  await expect(pool.signIn('temp@example.com', 'Temp-1234')).rejects.toMatchObject({ code: 'NotAuthorizedException' });
  expect((await pool.signIn('temp@example.com', 'Fresh-1234')).accessToken).toBe(stored()?.accessToken);
});

test('an expired session is renewed, without overwriting a sign-out or sign-in during the refresh', async () => {
  const { pool, pass, stored } = open();
  const first = await pool.signIn('tech@example.com', 'Tech-1234');
  expect(await pool.currentSession()).toBe(first);
  pass(48);
  const second = await pool.currentSession();
  expect(second.accessToken).not.toBe(first.accessToken);

  const late = { AuthenticationResult: { AccessToken: 'late', ExpiresIn: 3600 } };
  /** Starts a refresh. Its response comes when the returned function is called. */
  function renewLate() {
    pass(48);
    let respond = (_: Response) => {};
    const response = new Promise<Response>((resolve) => {
      respond = resolve;
    });
    vi.spyOn(globalThis, 'fetch').mockReturnValueOnce(response);
    const session = pool.currentSession();
    return () => {
      respond(Response.json(late));
      return session;
    };
  }
  const lost = renewLate();
  await pool.signOut();
  await expect(lost()).rejects.toMatchObject({ message: 'No current user' });
  expect(stored()).toBeNull();

  await pool.signIn('tech@example.com', 'Tech-1234');
  const superseded = renewLate();
  const latest = await pool.signIn('tech@example.com', 'Tech-1234');
  expect(await superseded()).toBe(latest);
  expect(stored()).toBe(latest);
});
