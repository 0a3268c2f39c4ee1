// The demo users.
import type { State, User } from './state';

const person = (id: string, firstName: string, lastName: string, own: Partial<User> = {}): User => ({
  id,
  email: `${id}@example.com`,
  password: 'Demo-1234',
  firstName,
  lastName,
  phone: '40000000',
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
const technician = (id: string, firstName: string) =>
  person(id, firstName, 'Fitter', { password: '', roles: ['TECHNICIAN'] });

export function people(): Pick<State, 'users' | 'pool'> {
  const users = [
    person('owner', 'Olga', 'Moen'),
    person('user', 'Ulf', 'Nordmann'),
    person('anna', 'Anna', 'Nordmann'),
    person('resident', 'Rita', 'Berg', { keychainEnabled: true }),
    person('keyholder', 'Knut', 'Dahl', { keychainEnabled: true }),
    person('new', 'Nina', 'Holm'),
    technician('tech', 'Tore'),
    technician('temp', 'Tina'),
    person('manager', 'Mona', 'Lie'),
    technician('fitter', 'Frank'),
    person('flatowner', 'Felix', 'Aas'),
    person('tenant', 'Tuva', 'Aas', { phone: '40000006' }),
    person('super', 'Siri', 'Berg', { keychainEnabled: true, phone: '40000003' }),
  ];
  return {
    users: Object.fromEntries(users.map((user) => [user.id, user])),
    pool: {
      'tech@example.com': { userId: 'tech', password: 'Tech-1234', mustChange: false },
      'fitter@example.com': { userId: 'fitter', password: 'Tech-1234', mustChange: false },
      'temp@example.com': { userId: 'temp', password: 'Temp-1234', mustChange: true },
    },
  };
}
