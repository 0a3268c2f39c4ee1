// The demo users.
import type { State, User } from './state';

/**
 * `own` is spread last, so it replaces whole defaults: passing `roles` swaps the list instead of
 * adding to it. The e-mail address is derived from `id`, and the keys of `pool` have to follow the
 * same pattern.
 */
const person = (id: string, phone: string, firstName: string, lastName: string, own: Partial<User> = {}): User => ({
  id,
  email: `${id}@example.com`,
  password: 'Demo-1234',
  firstName,
  lastName,
  phone,
  phoneCountryCode: 'NO',
  phonePrefix: '0047',
  language: 'en',
  active: true,
  roles: [],
  keychainEnabled: false,
  dashboard: {},
  notifications: { push: true, pushDoorLocked: false, pushDoorUnlocked: true, technicalAlarmDevices: true },
  phones: {},
  ...own,
});
const technician = (id: string, phone: string, firstName: string) =>
  person(id, phone, firstName, 'Fitter', { password: '', roles: ['TECHNICIAN'] });

/**
 * Builds new objects on each call, so changing one state leaves the next one untouched. A `pool`
 * entry finds its user through `userId`, which must be a key of `users`; rename both together.
 */
export function people(): Pick<State, 'users' | 'pool'> {
  const users = [
    person('owner', '40000000', 'Olga', 'Moen'),
    person('user', '40000020', 'Ulf', 'Nordmann'),
    person('anna', '40000021', 'Anna', 'Nordmann'),
    person('resident', '40000022', 'Rita', 'Berg', { keychainEnabled: true }),
    person('keyholder', '40000023', 'Knut', 'Dahl', { keychainEnabled: true }),
    person('new', '40000024', 'Nina', 'Holm'),
    technician('tech', '40000027', 'Tore'),
    technician('temp', '40000028', 'Tina'),
    person('manager', '40000025', 'Mona', 'Lie'),
    technician('fitter', '40000029', 'Frank'),
    person('flatowner', '40000026', 'Felix', 'Aas'),
    person('tenant', '40000006', 'Tuva', 'Aas'),
    person('super', '40000003', 'Siri', 'Berg', { keychainEnabled: true }),
  ];
  // A repeated id would silently replace the earlier user, since later pairs win in
  // `Object.fromEntries`.
  return {
    users: Object.fromEntries(users.map((user) => [user.id, user])),
    pool: {
      'tech@example.com': { userId: 'tech', password: 'Tech-1234', mustChange: false },
      'fitter@example.com': { userId: 'fitter', password: 'Tech-1234', mustChange: false },
      'temp@example.com': { userId: 'temp', password: 'Temp-1234', mustChange: true },
    },
  };
}
