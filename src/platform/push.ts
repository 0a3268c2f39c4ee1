import * as Notifications from 'expo-notifications';
import { Platform } from 'react-native';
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
  /** Subscribes to messages received in the foreground, and to notifications tapped while the app runs. */
  onMessage(handler: (message: PushMessage) => void): () => void;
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

// A message is delivered twice: on arrival, and when its notification is tapped.
const delivered = new Set<string>();
const isFirstDelivery = (notification: Notifications.Notification) =>
  !delivered.has(idOf(notification)) && delivered.add(idOf(notification));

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
    if (!opened || !isFirstDelivery(opened) || stateStore.getString('opening_message') === idOf(opened)) return null;
    stateStore.set('opening_message', idOf(opened));
    return read(opened);
  },
  onMessage(handler) {
    const deliver = (notification: Notifications.Notification) => {
      if (isFirstDelivery(notification)) handler(read(notification));
    };
    const arrived = Notifications.addNotificationReceivedListener(deliver);
    const tapped = Notifications.addNotificationResponseReceivedListener((response) => deliver(response.notification));
    return () => {
      arrived.remove();
      tapped.remove();
    };
  },
};
