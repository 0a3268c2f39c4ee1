import { createAction, type Dispatch, type UnknownAction } from '@reduxjs/toolkit';
import { io, type Socket } from 'socket.io-client';
import { refreshToken } from '#/core/api/client';
import { currentTokens } from '#/core/api/tokens';
import { backend } from '#/core/boot';
import { handleError } from '#/core/errors';

const options = {
  path: '/socket.io',
  transports: ['websocket'],
  forceNew: true,
  multiplex: false,
  autoConnect: false,
  reconnection: false,
  secure: true,
};
/** A connection that is not authenticated by then counts as lost. */
const answerLimit = 20_000;
/** Before each further attempt; the last one stays. */
const pauses = [0, 1000, 2000, 4000, 8000, 16_000, 30_000];

/**
 * From now on the events of a home (null: of the keychain) arrive. What happened before does not come later, so whoever
 * shows it loads it again.
 */
export const EVENTS_MISSED = 'Home/Locations/EVENTS_MISSED';
export const eventsMissed = createAction<string | null>(EVENTS_MISSED);

export type EventData = Record<string, unknown>;
type App = {
  dispatch: Dispatch;
  selectedRootId: () => string | null;
  /** What an event does to the store, if anything. */
  actionOf: (type: string, data: EventData) => UnknownAction | undefined;
};
let app: App = { dispatch: (action) => action, selectedRootId: () => null, actionOf: () => undefined };
export function onLiveEvents(given: App) {
  app = given;
}

let client: Socket | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;
let attempts = 0;
/** The token that the backend refused last. */
let refused: string | null = null;
/** Whose events are wanted; undefined while none are. */
let followed: string | null | undefined;
let live = false;
let waiting: (() => void)[] = [];

function close() {
  clearTimeout(timer);
  client?.removeAllListeners();
  client?.close();
  live = false;
}

async function connectAgain() {
  const { access } = currentTokens();
  if (!access) return;
  if (access !== refused) return wsConnect(app.selectedRootId());
  // Without a new token each further attempt would end the same way. Renewing it connects, too.
  const lost = client;
  await refreshToken(refused).catch(handleError);
  if (client === lost && currentTokens().access) connectLater();
}
function connectLater() {
  close();
  timer = setTimeout(connectAgain, pauses[Math.min(attempts, pauses.length - 1)]);
  attempts += 1;
}

function receive(message: { type?: unknown; eventData?: unknown } | undefined, acknowledge?: () => void) {
  if (typeof acknowledge === 'function') acknowledge();
  const { type, eventData } = message ?? {};
  if (typeof type !== 'string') return;
  try {
    const action = app.actionOf(type, (eventData ?? {}) as EventData);
    if (action) app.dispatch(action);
  } catch (reason) {
    // One event that the app can't read must not end the others.
    handleError(reason);
  }
}

/**
 * Follows the events of a home, or of the keychain with null, over the one live connection. What breaks it off is
 * answered with further attempts, until `wsDisconnect` or a sign-out.
 */
export function wsConnect(locationId: string | null, token: string | null = null, onAuthenticated?: () => void) {
  close();
  if (onAuthenticated) waiting.push(onAuthenticated);
  const used = token ?? currentTokens().access;
  followed = used ? locationId : undefined;
  if (!used) return;
  const socket = io(backend.url, options);
  client = socket;
  timer = setTimeout(connectLater, answerLimit);
  socket.on('connect', () => socket.emit('authentication', { token: `Bearer ${used}`, locationId }));
  socket.on('message', receive);
  socket.on('authenticated', () => {
    clearTimeout(timer);
    attempts = 0;
    refused = null;
    live = true;
    const callbacks = waiting;
    waiting = [];
    for (const call of callbacks) call();
    app.dispatch(eventsMissed(locationId));
  });
  socket.on('unauthorized', () => {
    refused = used;
    connectLater();
  });
  socket.on('connect_error', connectLater);
  socket.on('disconnect', connectLater);
  socket.connect();
}

/** Ends once the events of a home arrive, and connects for them unless that is under way. */
export async function wsFollow(locationId: string | null) {
  // Who asks may also connect anew in the same breath.
  await null;
  if (followed !== locationId) wsConnect(locationId);
  if (live) return;
  await new Promise<void>((authenticated) => {
    waiting.push(authenticated);
  });
}

/** Closes the live connection for good. */
export function wsDisconnect() {
  close();
  attempts = 0;
  followed = undefined;
  waiting = [];
}

/** Connects for the selected home with a new token. Ends when the backend has accepted it. */
export const wsReconnect = (token: string) =>
  new Promise<void>((authenticated) => {
    wsConnect(app.selectedRootId(), token, authenticated);
  });

/** The current connection, for listeners of one's own. They end with it. */
export const getWsClient = () => client;
