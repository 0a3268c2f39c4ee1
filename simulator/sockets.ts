// The socket server: clients authenticate with a token and a home, and acknowledge each event.
import type { Server as HttpServer } from 'node:http';
import { Server, type Socket } from 'socket.io';
import type { Audience, Fields } from './router';
import type { AlarmState, Change } from './state/state';

type InHome = { rootLocationId: string };
type OfUser = { locationId: string; userId: string };
/** The events that the simulator emits itself; tests can emit any other. */
export type SocketEvents = {
  'alarm-state-changed': { state: AlarmState; timestamp: string };
  'alarm-pin-created': OfUser;
  'alarm-pin-updated': OfUser;
  'alarm-pin-deleted': OfUser;
  'alarm-tag-created': OfUser;
  'device-state-changed': InHome & { deviceId: string; changes: Change[]; timestamp: string };
  'device-info-changed': InHome & { id: string } & Fields;
  'device-created': InHome & { id: string } & Fields;
  'device-location-changed': InHome & { id: string; locationId: string };
  'device-name-changed': InHome & { id: string; name: string; manualName: boolean };
  'device-settings-changed': InHome & { id: string; currentSettings: Fields };
  'device-deleted': InHome & { id: string };
  'device-config-progress-percentage-changed': InHome & { id: string; configProgressPercentage: number };
  'gateway-state-changed': InHome & { changes: Change[]; timestamp: string };
  'exit-entry-settings-changed': InHome & Fields;
  'doorlock-settings-changed': { locationId: string; deviceId: string; settingName: string; value: unknown };
  'doorlock-access-created': InHome & { userId: string; deviceId: string; type: string; partOfAlarmSystem: boolean };
  'doorlock-access-updated': { userId: string; deviceId: string; partOfAlarmSystem: boolean };
  'doorlock-access-deleted': InHome & { userId: string; deviceId: string; type: string; partOfAlarmSystem: boolean };
  'doorlock-access-scan-requested': { locationId: string; deviceId: string; userId: string; type: string };
  'device-group-state-changed': {
    locationId: string;
    id: string;
    feature: string;
    state: string;
    value: unknown;
    lastUpdated: string;
  };
  'rule-deleted': { locationId: string; id: string };
  'user-location-changed': { locationId: string } & Fields;
  'user-location-deleted': { locationId: string };
  'location-info-changed': { id: string; parentId: string | null; rootId: string; name: string };
  'aubrel-alarm-state-changed': { id: string; resolved: boolean; resolvedBy: string };
};

/** How the server treats new connections. */
const MODES = ['accept', 'refuse', 'silent', 'unauthorized'] as const;
type Mode = (typeof MODES)[number];
export type SocketAction = Mode | 'drop';
export const isSocketAction = (value: unknown): value is SocketAction =>
  value === 'drop' || MODES.some((mode) => mode === value);

type Listener = { userId: string; home: string | null };
type Access = { userOf(token: string): string | null; homesOf(userId: string): string[] };
const CONFIRMED_WITHIN = 2000;

export function createSocketServer(server: HttpServer, access: Access) {
  let mode: Mode = 'accept';
  const listeners = new Map<Socket, Listener>();
  const io = new Server(server, {
    cors: { origin: '*' },
    serveClient: false,
    allowRequest: (_, decide) => decide(null, mode !== 'refuse'),
  });

  io.on('connection', (socket) => {
    socket.on('disconnect', () => listeners.delete(socket));
    socket.on('authentication', (claim: { token?: unknown; locationId?: unknown } | undefined) => {
      if (mode === 'silent') return;
      const userId = access.userOf(String(claim?.token ?? '').replace(/^Bearer /, ''));
      if (mode === 'unauthorized' || userId === null) {
        socket.emit('unauthorized', { message: 'Unauthorized' });
        socket.disconnect(true);
        return;
      }
      listeners.set(socket, { userId, home: typeof claim?.locationId === 'string' ? claim.locationId : null });
      socket.emit('authenticated');
    });
  });

  // A client without a home (the keychain) receives the events of all its user's homes.
  const receives = ({ userId, home }: Listener, to: Audience) =>
    'user' in to ? to.user === userId : (home === null || home === to.home) && access.homesOf(userId).includes(to.home);

  const cut = () => {
    for (const socket of io.sockets.sockets.values()) socket.conn.close(true);
  };

  return {
    emit(to: Audience, type: string, eventData: unknown) {
      for (const [socket, listener] of listeners) {
        if (receives(listener, to)) socket.emit('message', { type, eventData }, () => {});
      }
    },
    /** Emits to every client; resolves with the number of acknowledgements. */
    async broadcast(type: string, eventData: unknown) {
      const acks = [...listeners.keys()].map((socket) =>
        socket.timeout(CONFIRMED_WITHIN).emitWithAck('message', { type, eventData }),
      );
      return (await Promise.allSettled(acks)).filter(({ status }) => status === 'fulfilled').length;
    },
    control(action: SocketAction) {
      if (action !== 'drop') mode = action;
      if (action !== 'accept') cut();
    },
    close: () => io.close(),
  };
}
export type SocketServer = ReturnType<typeof createSocketServer>;
