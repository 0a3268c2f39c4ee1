// Registers the phone with the backend, which sends alarms only to registered phones.

import { isPermanentError } from '#/core/api/http';
import { disconnectUserAndDevice, sendUserDeviceInfo } from '#/core/api/requests';
import { currentSessionId, registeredPushToken, saveRegisteredPushToken } from '#/core/api/tokens';
import { getErrorCode, LocalErrorCode, RemoteErrorCode } from '#/core/errors';
import { deviceFacts } from '#/platform/deviceFacts';
import { runtime } from '#/platform/runtime';

let queue: Promise<unknown> = Promise.resolve();
/** The last session whose phone was unregistered. A push token that arrives during the sign-out must not undo that. */
let unregisteredSession: number | undefined;

/** Runs one request at a time, so that the backend ends up with the last one's effect. Emulators get no pushes. */
function enqueue(send: (session: number) => Promise<void>) {
  const session = currentSessionId();
  const result = queue.then(async () => {
    if (!(await deviceFacts.isEmulator()) && session === currentSessionId()) await send(session);
  });
  queue = result.catch(() => {});
  return result;
}

async function register(deviceTokenId: string) {
  await sendUserDeviceInfo({ uniqueDeviceId: await deviceFacts.uniqueId(), deviceTokenId, platform: runtime.os });
  saveRegisteredPushToken(deviceTokenId);
}

/** For a fresh sign-in: always registers, and rejects without a push token. */
export const registerPhone = (token: string | undefined) =>
  enqueue(async () => {
    if (!token) throw LocalErrorCode.UNABLE_TO_REGISTER_DEVICE;
    await register(token);
  });

/** Registers a push token that the backend does not have yet. Resolves false if another attempt may succeed. */
export const updateRegistration = (token: string | undefined) =>
  enqueue(async (session) => {
    if (token && token !== registeredPushToken() && session !== unregisteredSession) await register(token);
  }).then(() => true, isPermanentError);

/** A phone that the backend does not know counts as unregistered. */
export const unregisterPhone = () =>
  enqueue(async (session) => {
    // Before the request: its response may be lost, or the app killed meanwhile.
    saveRegisteredPushToken(null);
    try {
      await disconnectUserAndDevice({ uniqueDeviceId: await deviceFacts.uniqueId() });
    } catch (reason) {
      if (getErrorCode(reason) !== RemoteErrorCode.NOTIFICATION_DEVICE_DOES_NOT_EXIST) throw reason;
    }
    unregisteredSession = session;
  });
