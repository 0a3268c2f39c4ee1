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
};

const usual = {
  version: '1.0.0',
  buildNumber: '1',
  systemVersion: runtime.os === 'ios' ? '18.5' : '35',
  uniqueId: 'browser-phone',
  emulator: false,
  /** A token, or how the phone fails to give one. */
  pushToken: 'browser-push-token' as string | 'refused' | 'never',
  pushAllowed: true,
  /** The message whose notification was tapped to open the app. */
  openingMessage: null as PushMessage | null,
  /** null: the phone can't tell. */
  reachable: true as boolean | null,
  position: { latitude: 59.9127, longitude: 10.7461 } as Position,
  positionAllowed: true,
  cameraAllowed: true as boolean | 'pending',
  /** The code with which the camera service refuses to list its cameras. */
  cameraServiceError: null as number | null,
  orientation: 'portrait' as Orientation,
  /** URL schemes for which an app is installed. */
  schemes: ['http', 'https', 'mailto', 'tel', 'sms'],
};
const fromAddress = Object.entries(given('phone')).map(([name, text]) => [
  name,
  typeof usual[name as keyof typeof usual] === 'string' ? text : read(text),
]);

/** What this phone is like. Tests change it here, or from the start with `phone=name:value` in the page's address. */
export const facts: typeof usual = { ...usual, ...Object.fromEntries(fromAddress) };

/** What the app has made the phone do, oldest first. */
export const links: string[] = [];
export const vibrations: number[] = [];

let status: AppStatus = 'active';
export const appStatus = () => status;
function turn(next: AppStatus) {
  if (next === status) return;
  status = next;
  phoneEvents.appStatus.emit(next);
}
const seen = () => turn(document.visibilityState === 'hidden' ? 'background' : 'active');
globalThis.document?.addEventListener('visibilitychange', seen);

/** The phone in the hands of a test, or of someone at the page's console. */
const inHand = {
  facts,
  links,
  vibrations,
  bugReporter: bugReporter.calls,
  /** A message from the backend; the app is in front. */
  deliverPush: phoneEvents.pushMessage.emit,
  /** A push token that comes late, or anew. */
  givePushToken(token: string) {
    facts.pushToken = token;
    phoneEvents.pushToken.emit(token);
  },
  /** The camera of an open scanner sees a code. */
  scan: phoneEvents.scanned.emit,
  movePosition(latitude: number, longitude: number) {
    facts.position = { latitude, longitude };
  },
  setNetwork(reachable: boolean | null) {
    facts.reachable = reachable;
  },
  background: () => turn('background'),
  foreground: () => turn('active'),
  pressBack: onBackButton,
};
export type BrowserPhone = typeof inHand;
declare global {
  var phone: BrowserPhone;
}
globalThis.phone = inHand;
