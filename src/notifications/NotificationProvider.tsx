import { nanoid } from '@reduxjs/toolkit';
import { createContext, type ReactNode, useContext, useEffect, useReducer } from 'react';
import { useStore } from 'react-redux';
import { CoveredLayers } from '#/components/Dialog/Layer';
import { currentSessionId } from '#/core/api/tokens';
import { onDemand } from '#/core/navigation/onDemand';
import { silently } from '#/core/store/area';
import { type RootState, useAppSelector } from '#/core/store/rootState';
import { fetchAlarmState, selectRootId } from '#/homes';
import { type PushMessage, push } from '#/platform/push';
import { contentOfAlert, contentOfPush, type NotificationContent } from './content';
import type { ConfiguredNotificationType } from './notificationTypes';
import { initialState, type NotificationState, notificationReducer, type QueueAction } from './queue';

const NotificationDialog = onDemand(() => import('./NotificationDialog'), 'NotificationDialog');

type Notifications = {
  notificationState: NotificationState;
  /** Queues an alert from inside the app. `extra` overrides the type's fields and adds buttons. */
  showNotification: (type: ConfiguredNotificationType, extra?: Partial<NotificationContent>) => void;
};
const Context = createContext<Notifications>({ notificationState: initialState, showNotification: () => {} });
export const useNotification = () => useContext(Context);

/** Outlasts the dialog's fade-out. */
const CLEAR_DELAY = 280;

const append = (content: NotificationContent): QueueAction => ({
  type: 'APPEND',
  entry: { ...content, id: nanoid(), session: currentSessionId() },
});
const signInOf = (userId: string): QueueAction => ({ type: 'SIGN_IN', userId, session: currentSessionId() });

/** Queues push messages and in-app alerts, and shows them one at a time, above everything, once a user is signed in. */
export function NotificationProvider({ initialized, children }: { initialized: boolean; children: ReactNode }) {
  const store = useStore<RootState>();
  const userId = useAppSelector(({ auth, user }) => (auth.isAuthenticated ? user.data.id : undefined));
  const [state, dispatch] = useReducer(notificationReducer, initialState);
  const { current, isNotificationVisible } = state;

  // During render, so that the previous user's entry is never painted.
  if (userId && userId !== state.userId) dispatch(signInOf(userId));

  useEffect(() => {
    function handleReceiveNotification(message: PushMessage | null) {
      if (!message) return;
      const content = contentOfPush(store, message);
      dispatch(append(content));
      // The socket may have lost the event that the message is about.
      if (content.rootLocationId === selectRootId(store.getState())) store.dispatch(silently(fetchAlarmState()));
    }
    push.openingMessage().then(handleReceiveNotification);
    return push.onMessage(handleReceiveNotification);
  }, [store]);

  useEffect(() => {
    if (isNotificationVisible || !current) return;
    const timer = setTimeout(() => dispatch({ type: 'CLEAR', entry: current }), CLEAR_DELAY);
    return () => clearTimeout(timer);
  }, [isNotificationVisible, current]);

  const showNotification: Notifications['showNotification'] = (type, extra) =>
    dispatch(append(contentOfAlert(store, type, extra)));

  const shown = initialized && userId !== undefined && current;
  return (
    <Context value={{ notificationState: state, showNotification }}>
      {shown ? (
        <NotificationDialog
          visible={isNotificationVisible}
          entry={current}
          onClose={() => dispatch({ type: 'DETACH', entry: current })}
        />
      ) : null}
      <CoveredLayers value={Boolean(shown) && isNotificationVisible}>{children}</CoveredLayers>
    </Context>
  );
}
