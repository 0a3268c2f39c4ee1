import type { NotificationContent } from './content';

/** `id` tells equal messages apart, `session` is the one in which the message was received. */
export type QueuedNotification = NotificationContent & { id: string; session: number };

export type NotificationState = {
  /** Stays set while the dialog fades out. */
  current: QueuedNotification | null;
  queue: QueuedNotification[];
  isNotificationVisible: boolean;
  /** Who was signed in last. */
  userId?: string;
};
export const initialState: NotificationState = { current: null, queue: [], isNotificationVisible: false };

export type QueueAction =
  | { type: 'APPEND' | 'DETACH' | 'CLEAR'; entry: QueuedNotification }
  | { type: 'SIGN_IN'; userId: string; session: number };

/** "DETACH" and "CLEAR" name their entry, so that a late response or timer cannot remove the next one. */
export function notificationReducer(state: NotificationState, action: QueueAction): NotificationState {
  const { current, queue, isNotificationVisible, userId } = state;
  switch (action.type) {
    case 'APPEND':
      return isNotificationVisible
        ? { ...state, queue: [...queue, action.entry] }
        : { ...state, current: action.entry, isNotificationVisible: true };
    case 'DETACH': {
      if (action.entry !== current) return state;
      const [next, ...rest] = queue;
      return next ? { ...state, current: next, queue: rest } : { ...state, isNotificationVisible: false };
    }
    case 'CLEAR':
      return action.entry === current ? { ...initialState, userId } : state;
    case 'SIGN_IN': {
      if (userId === action.userId) return state;
      // One user's alarms and addresses are not for the next. Who had an earlier session can be unknown: one that has
      // expired ends before its user is fetched.
      const entries = isNotificationVisible && current ? [current, ...queue] : [];
      const [next = null, ...rest] = entries.filter(({ session }) => session === action.session);
      return { current: next, queue: rest, isNotificationVisible: next !== null, userId: action.userId };
    }
  }
}
