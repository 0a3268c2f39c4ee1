import * as Notifications from 'expo-notifications';
import { Platform } from 'react-native';
import { stateStore } from './stateStore';

export type PushMessage = { notification: { title?: string; body?: string }; data: Record<string, string> };
export type Push = {
  /** The address under which the push service finds this phone. It may fail, or never come. */
  getToken(): Promise<string>;
  /** Tokens that come later. */
  onToken(handler: (token: string) => void): () => void;
  requestPermission(): Promise<boolean>;
  /** The message whose notification was tapped to open the app. */
  openingMessage(): Promise<PushMessage | null>;
  /** Messages that arrive while the app is in front, and those whose notification is tapped later. */
  onMessage(handler: (message: PushMessage) => void): () => void;
};

const texts = (data: object) =>
  Object.fromEntries(Object.entries(data).filter((entry): entry is [string, string] => typeof entry[1] === 'string'));

function read({ request: { content, trigger } }: Notifications.Notification): PushMessage {
  // Android's push service gives the backend's data apart, Apple's among the notification's own fields.
  const sent = (trigger ?? {}) as Notifications.PushNotificationTrigger;
  return {
    notification: { title: content.title ?? undefined, body: content.body ?? undefined },
    data: texts(sent.remoteMessage?.data ?? sent.payload ?? content.data ?? {}),
  };
}

// A message that takes the place of an earlier one may have its identifier.
const idOf = ({ date, request }: Notifications.Notification) => `${request.identifier} ${date}`;

// One message can be told twice: as it arrives, and as its notification is tapped.
const told = new Set<string>();
const first = (notification: Notifications.Notification) =>
  !told.has(idOf(notification)) && told.add(idOf(notification));

// The app shows its own dialog while it is in front.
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
  async requestPermission() {
    // Android asks only once a channel exists.
    if (Platform.OS === 'android') {
      await Notifications.setNotificationChannelAsync('default', {
        name: 'Notifications',
        importance: Notifications.AndroidImportance.HIGH,
      });
    }
    return (await Notifications.requestPermissionsAsync()).granted;
  },
  async openingMessage() {
    const opened = Notifications.getLastNotificationResponse()?.notification;
    // Android tells of the tap again when the app starts anew, or is opened from the list of recent apps.
    if (!opened || !first(opened) || stateStore.getString('opening_message') === idOf(opened)) return null;
    stateStore.set('opening_message', idOf(opened));
    return read(opened);
  },
  onMessage(handler) {
    const tell = (notification: Notifications.Notification) => {
      if (first(notification)) handler(read(notification));
    };
    const arrived = Notifications.addNotificationReceivedListener(tell);
    const tapped = Notifications.addNotificationResponseReceivedListener((response) => tell(response.notification));
    return () => {
      arrived.remove();
      tapped.remove();
    };
  },
};
