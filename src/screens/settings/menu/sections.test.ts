import { expect, test, vi } from 'vitest';
import { type MenuEdition, type MenuState, menuSections } from './sections';

const owner: MenuState = {
  userId: 'me',
  technician: false,
  canInstall: true,
  homeSelected: true,
  role: 'OWNER',
  locationType: 'DETACHED_HOUSE',
  organizationId: 'org',
  hasGateway: true,
  gatewayOnline: true,
  arcActive: true,
};
const full: MenuEdition = {
  env: 'varnik',
  alarmEnabled: true,
  technicianOnlyInstallation: false,
  deviceInstructionsEnabled: true,
  vendorSelectionEnabled: true,
  hasDoorCodeLocks: true,
};
type Case = Partial<MenuState & MenuEdition>;

function menu(changes: Case) {
  const navigate = vi.fn();
  const actions = { navigate, signOut() {}, openGuestUsers() {}, addLocation() {}, inviteFriends() {} };
  const sections = menuSections({ ...owner, ...changes }, { ...full, ...changes }, actions);
  return { navigate, items: sections.flatMap(({ items }) => items) };
}

const alarm = 'alarmProfileSettings exitEntrySettings systemSoundSettings';
const guides = 'pairingInstructions installationGuides';
const ofTheBuilding = `guestUsersList configureNotifications locationDetails gatewayDetails ${alarm} ${guides}`;
const noHome = { homeSelected: false, role: undefined, hasGateway: false, gatewayOnline: false };

test.each<[string, Case, hidden: string, disabled: string]>([
  ['owner', {}, '', ''],
  ['gateway offline', { gatewayOnline: false }, '', `pin ${alarm}`],
  ['plain user', { role: 'USER' }, '', `guestUsersList ${alarm}`],
  [
    'no home',
    noHome,
    '',
    `pin usersList guestUsersList configureNotifications locationDetails gatewayDetails ${alarm}`,
  ],
  ['alarm centre pending', { arcActive: false }, '', 'pin configureNotifications'],
  ['apartment owner', { role: 'APARTMENT_OWNER' }, `pin changeDoorCode ${ofTheBuilding}`, ''],
  ['resident', { role: 'APARTMENT_RESIDENT' }, `pin changeDoorCode usersList ${ofTheBuilding}`, ''],
  ['technician', { technician: true, technicianOnlyInstallation: true }, 'profile password', 'guestUsersList'],
  ['barred technician', { technician: true, canInstall: false }, 'profile password', 'guestUsersList addNewLocation'],
  ['technicians install', { technicianOnlyInstallation: true }, '', 'addNewLocation'],
  ['no alarm', { alarmEnabled: false }, `pin changeDoorCode ${alarm}`, ''],
  [
    'small edition',
    { env: 'zibb', deviceInstructionsEnabled: false, hasDoorCodeLocks: false },
    `inviteFriends ${guides}`,
    'changeDoorCode',
  ],
])('hidden and disabled entries: %s', (_, changes, hidden, disabled) => {
  const { items } = menu(changes);
  const keys = (list: typeof items) => list.map(({ key }) => key).join(' ');
  expect(keys(menu({}).items.filter(({ key }) => !items.some((item) => item.key === key)))).toBe(hidden);
  expect(keys(items.filter((item) => item.disabled))).toBe(disabled);
});

test.each<[string, Case, unknown[]]>([
  ['usersList', { role: 'APARTMENT_OWNER' }, ['UsersList', { apartmentOwnerId: 'me' }]],
  ['usersList', {}, ['UsersList', {}]],
  ['locationDetails', {}, ['LocationDetails']],
  [
    'locationDetails',
    { locationType: 'OFFICE_BUILDING', role: 'USER' },
    ['CommunityLocationDetails', { organizationId: 'org', readOnly: true }],
  ],
  ['pairingInstructions', {}, ['SelectVendor', { destination: 'PairingInstructionStack' }]],
  ['installationGuides', { vendorSelectionEnabled: false }, ['InstallationGuideStack']],
])('%s with %j opens %j', (key, changes, route) => {
  const { items, navigate } = menu(changes);
  items.find((item) => item.key === key)?.onPress();
  expect(navigate.mock.calls).toEqual([route]);
});
