import type { AppStatus } from './appState';
import { onBackButton } from './backHandler.web';
import { bugReporter } from './bugReporter';
import { channel } from './channel';
import type { Orientation } from './orientation';
import type { Position } from './position';
import type { PushMessage } from './push';
import { given, read, runtime } from './runtime.web';

export const phoneEvents = {
  pushMessage: channel<PushMessage>(),
  pushToken: channel<string>(),
  scanned: channel<string>(),
  appStatus: channel<AppStatus>(),
  reachable: channel<boolean | undefined>(),
};

const defaults = {
  version: '1.0.0',
  versionName: '1.0.0',
  buildNumber: '1',
  systemVersion: runtime.os === 'ios' ? '18.5' : '35',
  uniqueId: 'browser-phone',
  emulator: false,
  /** A token, or 'refused' (rejects) or 'never' (hangs). */
  pushToken: 'browser-push-token' as string | 'refused' | 'never',
  pushAllowed: true,
  /** The message whose notification was tapped to open the app. */
  openingMessage: null as PushMessage | null,
  /** null: unknown. */
  reachable: true as boolean | null,
  position: { latitude: 59.9127, longitude: 10.7461 } as Position,
  positionAllowed: true,
  /** The permission is given, but no position arrives. */
  positionFails: false,
  /** Read at each address look-up: how many milliseconds it takes, and whether it fails. */
  lookUpDelay: 0,
  lookUpFails: false,
  cameraAllowed: true as boolean | 'pending',
  /** When set, listing cameras fails with this error code. */
  cameraServiceError: null as number | null,
  /** When set, playing a camera fails with this error code. */
  cameraPlayError: null as number | null,
  /** Milliseconds until a captured picture is written. */
  cameraCaptureDelay: 100,
  /** False: a build without the camera SDK. */
  cameraKit: true,
  orientation: 'portrait' as Orientation,
  /** URL schemes for which an app is installed. */
  schemes: ['http', 'https', 'mailto', 'tel', 'sms'],
};
const overrides = Object.entries(given('phone')).map(([name, text]) => [
  name,
  typeof defaults[name as keyof typeof defaults] === 'string' ? text : read(text),
]);

/** The simulated phone's properties. Change them at run time, or with `phone=name:value` in the URL. */
export const facts: typeof defaults = { ...defaults, ...Object.fromEntries(overrides) };

/** The links the app has opened and the vibrations it has started, oldest first. */
export const links: string[] = [];
export const vibrations: number[] = [];

let status: AppStatus = 'active';
export const appStatus = () => status;
function setAppStatus(next: AppStatus) {
  if (next === status) return;
  status = next;
  phoneEvents.appStatus.emit(next);
}
const onVisibilityChange = () => setAppStatus(document.visibilityState === 'hidden' ? 'background' : 'active');
globalThis.document?.addEventListener('visibilitychange', onVisibilityChange);

/** The global `phone`, for tests and the browser console. */
const controls = {
  facts,
  links,
  vibrations,
  bugReporter: bugReporter.calls,
  /** Delivers a push message to the app in the foreground. */
  deliverPush: phoneEvents.pushMessage.emit,
  /** Delivers a late or renewed push token. */
  givePushToken(token: string) {
    facts.pushToken = token;
    phoneEvents.pushToken.emit(token);
  },
  /** Shows a code to the open scanner. */
  scan: phoneEvents.scanned.emit,
  movePosition(latitude: number, longitude: number) {
    facts.position = { latitude, longitude };
  },
  setNetwork(reachable: boolean | null) {
    facts.reachable = reachable;
    phoneEvents.reachable.emit(reachable ?? undefined);
  },
  background: () => setAppStatus('background'),
  foreground: () => setAppStatus('active'),
  pressBack: onBackButton,
};
export type BrowserPhone = typeof controls;
declare global {
  var phone: BrowserPhone;
}
globalThis.phone = controls;
