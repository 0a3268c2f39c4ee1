import * as Notifications from 'expo-notifications';
import { defineTask } from 'expo-task-manager';
import { Platform } from 'react-native';
import { appState } from './appState';
import { stateStore } from './stateStore';

export type PushMessage = { notification: { title?: string; body?: string }; data: Record<string, string> };
export type Push = {
  /** The device's push token. May reject, or never settle. */
  getToken(): Promise<string>;
  /** Subscribes to late or renewed tokens. */
  onToken(handler: (token: string) => void): () => void;
  /** Android: creates or renames the notification channel. Call it before `requestPermission`, whose prompt needs one. */
  setChannelName(name: string): Promise<void>;
  requestPermission(): Promise<boolean>;
  /** The message whose notification was tapped to open the app. */
  openingMessage(): Promise<PushMessage | null>;
  /** Subscribes to incoming messages and to tapped notifications. Messages received earlier are delivered first. */
  onMessage(handler: (message: PushMessage) => void): () => void;
  /** Removes the messages that were received earlier and not delivered yet. */
  dropWaiting(): void;
};

const texts = (data: object) =>
  Object.fromEntries(Object.entries(data).filter((entry): entry is [string, string] => typeof entry[1] === 'string'));

function read({ request: { content, trigger } }: Notifications.Notification): PushMessage {
  // Android delivers the backend's data separately; iOS mixes it into the notification's payload.
  const sent = (trigger ?? {}) as Notifications.PushNotificationTrigger;
  return {
    notification: { title: content.title ?? undefined, body: content.body ?? undefined },
    data: texts(sent.remoteMessage?.data ?? sent.payload ?? content.data ?? {}),
  };
}

// A message that replaces an earlier one can reuse its identifier.
const idOf = ({ date, request }: Notifications.Notification) => `${request.identifier} ${date}`;

// One message can be reported three times: to the listener, to the background task, and when it is tapped.
const delivered = new Set<string>();
const isFirstDelivery = (id: string) => !delivered.has(id) && delivered.add(id);

const handlers = new Set<(message: PushMessage) => void>();
function deliver(id: string, message: PushMessage) {
  if (isFirstDelivery(id)) for (const handler of handlers) handler(message);
}

/** A new build reads what the old one has stored, so a changed shape needs another key. */
type Waiting = [id: string, message: PushMessage][];
const WAITING = 'waiting_messages';
/**
 * Messages that the background task received while the app was closed or in the background. They are stored, since
 * Android ends the engine two seconds after a task that started it, and may end the app at any time.
 */
function readWaiting(): Waiting {
  try {
    return JSON.parse(stateStore.getString(WAITING) ?? '[]');
  } catch {
    return [];
  }
}
function dropWaiting() {
  try {
    stateStore.remove(WAITING);
  } catch {
    console.warn('Could not remove the waiting push messages.');
  }
}
function deliverWaiting() {
  const waiting = readWaiting();
  if (waiting.length === 0) return;
  dropWaiting();
  for (const [id, message] of waiting) deliver(id, message);
}

function receive(notification: Notifications.Notification) {
  // The background task's copy of a message always has its words.
  deliverWaiting();
  deliver(idOf(notification), read(notification));
}

/** What came while the app was starting. iOS reports a message once, and shows no banner for it then. */
const early: Notifications.Notification[] = [];
Notifications.addNotificationReceivedListener((notification) => {
  if (handlers.size > 0) receive(notification);
  else early.push(notification);
});

const BACKGROUND_TASK = 'background-push-message';
type TaskData = Notifications.FirebaseRemoteMessage | Notifications.NotificationResponse;
// Defined on import: Android may start the entry file for this task alone, without rendering the app.
if (Platform.OS === 'android') {
  defineTask<TaskData>(BACKGROUND_TASK, async ({ data: message }) => {
    // Taps reach the response listener or `openingMessage`.
    if (!message || 'actionIdentifier' in message) return;
    const { messageId, sentTime, notification } = message;
    const data = texts(message.data ?? {});
    // The same id and words that expo-notifications gives this message elsewhere.
    const id = `${data.tag ?? messageId} ${sentTime}`;
    const words = { title: notification?.title ?? data.title, body: notification?.body ?? data.message };
    if (delivered.has(id)) return;
    const waiting: Waiting = [...readWaiting(), [id, { notification: words, data }]];
    stateStore.set(WAITING, JSON.stringify(waiting));
    if (handlers.size > 0 && appState.current() === 'active') deliverWaiting();
  });
}

// In the foreground the app shows its own dialog instead of a banner.
Notifications.setNotificationHandler({
  handleNotification: async () => ({
    shouldShowBanner: false,
    shouldShowList: false,
    shouldPlaySound: true,
    shouldSetBadge: false,
  }),
});

export const push: Push = {
  getToken: async () => String((await Notifications.getDevicePushTokenAsync()).data),
  onToken(handler) {
    const subscription = Notifications.addPushTokenListener(({ data }) => handler(String(data)));
    return () => subscription.remove();
  },
  async setChannelName(name) {
    if (Platform.OS !== 'android') return;
    await Notifications.setNotificationChannelAsync('default', {
      name,
      importance: Notifications.AndroidImportance.HIGH,
    });
  },
  requestPermission: async () => (await Notifications.requestPermissionsAsync()).granted,
  async openingMessage() {
    const opened = Notifications.getLastNotificationResponse()?.notification;
    // Android reports the same tap again after a restart, or when the app is opened from the recents list.
    if (!opened || stateStore.getString('opening_message') === idOf(opened)) return null;
    try {
      stateStore.set('opening_message', idOf(opened));
    } catch {} // The phone may be full. Better the message twice than not at all.
    // `onMessage` delivers a message that waits.
    const waits = readWaiting().some(([id]) => id === idOf(opened));
    return !waits && isFirstDelivery(idOf(opened)) ? read(opened) : null;
  },
  onMessage(handler) {
    if (Platform.OS === 'android') {
      Notifications.registerTaskAsync(BACKGROUND_TASK).catch(() => console.warn('No background push messages.'));
    }
    handlers.add(handler);
    deliverWaiting();
    // After the message that was tapped to open the app.
    setTimeout(() => early.splice(0).forEach(receive));
    const unsubscribe = appState.onChange((status) => status === 'active' && deliverWaiting());
    const tapped = Notifications.addNotificationResponseReceivedListener((response) => receive(response.notification));
    return () => {
      handlers.delete(handler);
      unsubscribe();
      tapped.remove();
    };
  },
  dropWaiting,
};
