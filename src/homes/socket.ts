import { createAction, type Dispatch, type UnknownAction } from '@reduxjs/toolkit';
import { io, type Socket } from 'socket.io-client';
import { refreshToken } from '#/core/api/client';
import { currentTokens } from '#/core/api/tokens';
import { backend } from '#/core/boot';
import { handleError } from '#/core/errors';
import { backoff } from '#/core/utils/backoff';
import { channel } from '#/platform/channel';

const options = {
  path: '/socket.io',
  transports: ['websocket'],
  forceNew: true,
  multiplex: false,
  autoConnect: false,
  reconnection: false,
  secure: true,
};
/** A connection that is not authenticated within this time is retried. */
const authTimeout = 20_000;
/** The backoff starts over only after a connection has lasted this long: a server may accept and close at once. */
const stableAfter = 5000;

/**
 * Dispatched when the socket has subscribed to a home (null: the keychain). Earlier events are not redelivered, so the
 * data must be refetched.
 */
export const EVENTS_MISSED = 'Home/Locations/EVENTS_MISSED';
export const eventsMissed = createAction<string | null>(EVENTS_MISSED);

/** Dispatched when a live socket is lost, and when the first attempt to connect fails. */
export const socketDown = createAction('Home/Locations/SOCKET_DOWN');

type App = {
  dispatch: Dispatch;
  selectedRootId: () => string | null;
  /** Maps an event to its action, if it has one. */
  actionOf: (type: string, data: unknown) => UnknownAction | undefined;
};
let app: App = { dispatch: (action) => action, selectedRootId: () => null, actionOf: () => undefined };
export function onLiveEvents(given: App) {
  app = given;
}

let client: Socket | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;
let attempts = 0;
/** The token that the backend last rejected. */
let rejectedToken: string | null = null;
/** The subscribed home (null: the keychain); undefined while disconnected. */
let subscribedId: string | null | undefined;
let live = false;
const changes = channel();
function setLive(next: boolean) {
  live = next;
  changes.emit();
}
let waiting: (() => void)[] = [];

/** Whether the selected home's events arrive. */
export const isLive = () => live && subscribedId === app.selectedRootId();
export const onLiveChange = changes.listen;
/** Whether they should arrive, but do not. False on the sign-in screen, where nothing is subscribed to. */
export const isDown = () => subscribedId !== undefined && !isLive();

function close() {
  clearTimeout(timer);
  client?.removeAllListeners();
  client?.close();
  setLive(false);
}

async function reconnect() {
  const { access } = currentTokens();
  if (!access) return;
  if (access !== rejectedToken) return wsConnect(app.selectedRootId());
  // A rejected token would be rejected again. A successful refresh reconnects by itself.
  const lost = client;
  await refreshToken(rejectedToken).catch(handleError);
  if (client === lost && currentTokens().access) scheduleReconnect();
}
function scheduleReconnect() {
  const wentDown = live || attempts === 0;
  close();
  // Soon, but not at once: a restart of the backend cuts off all phones in the same moment.
  timer = setTimeout(reconnect, attempts === 0 ? 1000 * Math.random() : backoff(attempts - 1));
  attempts += 1;
  if (wentDown) app.dispatch(socketDown());
}

function receive(message: { type?: unknown; eventData?: unknown } | undefined, acknowledge?: () => void) {
  if (typeof acknowledge === 'function') acknowledge();
  const { type, eventData } = message ?? {};
  if (typeof type !== 'string') return;
  try {
    const action = app.actionOf(type, eventData ?? {});
    if (action) app.dispatch(action);
  } catch (reason) {
    // A malformed event must not break the listener.
    handleError(reason);
  }
}

/**
 * Subscribes the app's single socket to a home, or to the keychain with null. Reconnects with backoff after any
 * failure, until `wsDisconnect` or a sign-out. Does nothing unless that home is the selected one: alarm events name no
 * home, so they are applied to the selected one.
 */
export function wsConnect(locationId: string | null, token: string | null = null, onAuthenticated?: () => void) {
  if (locationId !== app.selectedRootId()) return;
  close();
  if (onAuthenticated) waiting.push(onAuthenticated);
  const used = token ?? currentTokens().access;
  subscribedId = used ? locationId : undefined;
  if (!used) return;
  const socket = io(backend.url, options);
  client = socket;
  timer = setTimeout(scheduleReconnect, authTimeout);
  socket.on('connect', () => socket.emit('authentication', { token: `Bearer ${used}`, locationId }));
  socket.on('message', receive);
  socket.on('authenticated', () => {
    clearTimeout(timer);
    timer = setTimeout(() => {
      attempts = 0;
    }, stableAfter);
    rejectedToken = null;
    setLive(true);
    const callbacks = waiting;
    waiting = [];
    for (const call of callbacks) call();
    app.dispatch(eventsMissed(locationId));
  });
  socket.on('unauthorized', () => {
    rejectedToken = used;
    scheduleReconnect();
  });
  socket.on('connect_error', scheduleReconnect);
  socket.on('disconnect', scheduleReconnect);
  socket.connect();
}

/** Resolves once the socket is subscribed to the home. Connects unless a connection is already under way. */
export async function wsFollow(locationId: string | null) {
  // The caller may call `wsConnect` in the same tick.
  await null;
  if (locationId !== app.selectedRootId()) return;
  if (subscribedId !== locationId) wsConnect(locationId);
  if (live) return;
  await new Promise<void>((authenticated) => {
    waiting.push(authenticated);
  });
}

/** Moves an open socket over to the selected home. */
export function wsFollowSelection() {
  if (subscribedId !== undefined) wsFollow(app.selectedRootId());
}

/** Closes the socket without reconnecting. */
export function wsDisconnect() {
  close();
  attempts = 0;
  subscribedId = undefined;
  waiting = [];
}

/** Reconnects for the selected home with a new token. Resolves when the socket is authenticated. */
export const wsReconnect = (token: string) =>
  new Promise<void>((authenticated) => {
    wsConnect(app.selectedRootId(), token, authenticated);
  });

/** The current socket, for extra listeners. They are removed when it reconnects. */
export const getWsClient = () => client;
