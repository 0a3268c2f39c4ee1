// Builds the queue's entries, from a push message or for an alert that the app raises itself.
import type { Store } from '@reduxjs/toolkit';
import type { GlyphName } from '#/components/Icon/glyphs';
import type { TextKey } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import type { RootState } from '#/core/store/rootState';
import { fetchAndSetRootLocation, selectRootId, selectRootLocations, switchRootLocation } from '#/homes';
import type { PushMessage } from '#/platform/push';
import {
  type ConfiguredNotificationType,
  NotificationActionType,
  type NotificationTypeEntry,
  notificationTypeConfig,
} from './notificationTypes';
import { type PushNotificationData, parsePushData, parsePushWords } from './pushData';

/** A button of the dialog. Its label is the text "alerts." + `key`; the entry closes before `onAction` runs. */
type NotificationAction = {
  key: 'goToLocation' | 'goToGatewaySettings';
  /** The home to which "goToLocation" leads. */
  homeId?: string;
  onAction: () => void;
};

/** Nothing in an entry is translated yet: the language may change before it is shown. */
export type NotificationContent = PushNotificationData & {
  icon?: GlyphName;
  titleKey?: TextKey;
  messageKey?: TextKey;
  arcCallInfo?: boolean;
  /** The push's own title and body, shown where the type has no text. */
  fallbackData?: { title?: string; body?: string };
  location?: { name?: string; address?: string };
  user?: Pick<PushNotificationData, 'firstName' | 'lastName' | 'email' | 'userName'>;
  /** `name` is set only if a user named the device. */
  device?: { modelId?: string; name?: string; floor?: string; room?: string };
  actions: NotificationAction[];
  extraView?: NotificationTypeEntry['extraView'];
};

type AppStore = Pick<Store<RootState>, 'getState' | 'dispatch'>;

function switchHome({ getState, dispatch }: AppStore, id: string) {
  const listed = selectRootLocations(getState()).some(({ locationId }) => locationId === id);
  dispatch(listed ? switchRootLocation(id) : fetchAndSetRootLocation(id));
}

function goToLocation(store: AppStore, id: string) {
  switchHome(store, id);
  NavigationService.navigate('Dashboard');
}

/** Opens the selected home's gateway. Without a selection, that screen would show a gateway that does not exist. */
function goToGatewaySettings(store: AppStore, homeId?: string) {
  if (homeId && !selectRootId(store.getState())) switchHome(store, homeId);
  NavigationService.navigate('GatewayDetails');
}

function setActions(store: AppStore, types: readonly NotificationActionType[] = [], homeId?: string) {
  return types.flatMap((type): NotificationAction[] => {
    if (type === NotificationActionType.GO_TO_GATEWAY_SETTINGS) {
      return [{ key: 'goToGatewaySettings', onAction: () => goToGatewaySettings(store, homeId) }];
    }
    return homeId ? [{ key: 'goToLocation', homeId, onAction: () => goToLocation(store, homeId) }] : [];
  });
}

/** The entry's buttons while this home is selected, which can change before the entry is shown. */
export const actionsAt = (selectedId: string | null, { actions }: Pick<NotificationContent, 'actions'>) =>
  actions.filter(({ homeId }) => homeId === undefined || homeId !== selectedId);

/** The subject, if any of its fields is set. */
const setSubject = <Subject extends object>(subject: Subject) =>
  Object.values(subject).some(Boolean) ? subject : undefined;

// The type comes from outside: "constructor" must not find an entry.
const entryOf = (type = ''): Partial<NotificationTypeEntry> =>
  Object.hasOwn(notificationTypeConfig, type) ? notificationTypeConfig[type as ConfiguredNotificationType] : {};

export function contentOfPush(store: AppStore, message: Partial<PushMessage>): NotificationContent {
  const data = parsePushData(message.data);
  const { firstName, lastName, email, userName } = data;
  const { icon, title, message: messageKey, arcCallInfo, actions, extraView } = entryOf(data.type);
  return {
    ...data,
    icon,
    titleKey: title,
    messageKey,
    arcCallInfo,
    fallbackData: parsePushWords(message.notification),
    location: setSubject({ name: data.rootLocationName, address: data.address }),
    user: setSubject({ firstName, lastName, email, userName }),
    device: setSubject({
      modelId: data.deviceModelId,
      name: data.deviceManualName ? data.deviceName : undefined,
      floor: data.parentLocationName,
      room: data.locationName,
    }),
    actions: setActions(store, actions, data.rootLocationId),
    extraView,
  };
}

export function contentOfAlert(
  store: AppStore,
  type: ConfiguredNotificationType,
  extra: Partial<NotificationContent> = {},
): NotificationContent {
  const { icon, title, message, actions } = entryOf(type);
  return {
    icon,
    titleKey: title,
    messageKey: message,
    ...extra,
    actions: [...setActions(store, actions), ...(extra.actions ?? [])],
  };
}
