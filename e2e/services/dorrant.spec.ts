import { expect, test } from '../fixtures';
import { errorResponse, failureText } from '../helpers';
import { controlsOf } from './helpers';

const session = { as: 'resident', edition: 'olsvane', os: 'android', settings: { dorrantEnabled: true } } as const;
const privateProfile = { profileId: 'profile', firstName: 'Rita', lastName: 'Berg' };
const withAccesses = (serviceAccesses = {}) => ({
  deliveries: { resident: { privateProfile, accessPoints: [], serviceAccesses } },
});

test('a new profile saves a missing number to the account, and doors are chosen twice', async ({
  app,
  backend,
  page,
}) => {
  const { button, field, press, text } = controlsOf(page);
  await app.start({ ...session, backend: { users: { resident: { phone: '', phoneCountryCode: 'NO' } } } });
  await app.navigate('Dorrant', { fetchOnInitialization: false });
  await press('Create Private Profile');
  await press('Save');
  await expect(text('Required')).toBeVisible();
  await field('Phone number').fill('40000007');
  await backend.stub('PATCH', '/users/me', errorResponse(3300));
  await press('Save');
  await expect(text(failureText)).toBeVisible();
  expect(await backend.requests('POST', '/dorrant/profile')).toEqual([]);
  await press('Save');
  await expect(button(/^Dorrant Profile Rita/)).toBeVisible();
  expect((await backend.requests('PATCH', '/users/me')).at(-1)?.body).toEqual({
    phone: '40000007',
    phoneCountryCode: 'NO',
    phonePrefix: '0047',
  });

  for (const door of [0, 2]) {
    await press('Manage Common Doors');
    await page.getByRole('checkbox').nth(door).click();
    await press('Save');
    await expect.poll(app.route).toBe('Dorrant');
  }
  expect((await backend.requests('PATCH', '/dorrant/common-doors')).at(-1)?.body).toMatchObject({
    commonDoors: [{ enabled: true }, { enabled: false }, { enabled: true }],
  });
});

test('a failed fetch does not offer to create a profile', async ({ app, backend, page }) => {
  const { button, text } = controlsOf(page);
  await app.start(session);
  await backend.stub('GET', '/dorrant/info', errorResponse(3300));
  await app.navigate('Dorrant');
  await expect(text(failureText)).toBeVisible();
  await expect(button('Dorrant Profile')).toBeDisabled();
});

test('a service access is created with an address and a contact', async ({ app, backend, page }) => {
  const { enter, field, press, text, toggle } = controlsOf(page);
  await app.start({ ...session, backend: withAccesses() });
  await app.navigate('Dorrant');
  await press('Add new Service Access');
  await enter('Custom Name', 'Post');
  await enter('Description', 'On the mat');
  await press('Save');
  await press('Address Required');
  const typed = { Street: 'Kaia', Number: '1', 'Zip Code': '0150', Floor: '0', City: 'Oslo' };
  for (const [label, value] of Object.entries(typed)) await field(label).fill(value);
  await text('Country').click();
  await text('Albania').click();
  await press('Submit');
  await press('Add new Contact Person');
  const person = { 'Phone Number': '40000005', 'First name': 'Jon', 'Last name': 'Berg' };
  for (const [label, value] of Object.entries(person)) await field(label).fill(value);
  await press('Submit');
  await press('Save');
  await expect(toggle('Post')).toBeChecked();
  expect((await backend.requests('POST', '/dorrant/service-access')).map(({ body }) => body)).toEqual([
    {
      customName: 'Post',
      description: 'On the mat',
      type: 'ON_DOORMAT',
      address: { street: 'Kaia', streetNumber: '1', postalCode: '0150', floor: '0', city: 'Oslo', countryCode: 'AL' },
      contacts: [{ firstName: 'Jon', lastName: 'Berg', phoneNumber: '40000005', countryCode: 'NO' }],
      dorrantAccessPointsIds: [],
    },
  ]);
});

test('a service access is edited and switched without loss, and removed', async ({ app, backend, page }) => {
  const { enter, press, text, toggle } = controlsOf(page);
  const address = { street: 'Kaia', postalCode: '0150', city: 'Oslo', countryCode: 'NO', timeZone: 'Europe/Oslo' };
  const fields = { active: true, customName: 'Post', description: 'Box 3', type: 'IN_BOX', address };
  const contacts = [{ firstName: 'Jon', lastName: 'Berg', phoneNumber: '40000005', countryCode: 'NO' }];
  const post = { ...fields, contacts, dorrantServiceAccessId: 'post', accessPointIdList: ['gate'] };
  await app.start({ ...session, backend: withAccesses({ post }) });
  await app.navigate('Dorrant');
  await press(/^Post/);
  await enter('Custom Name', 'Parcels');
  await press(/^Jon Berg/);
  await press('Remove person');
  await press('Remove');
  await press('Save');
  await toggle('Parcels').click();
  await expect(toggle('Parcels')).not.toBeChecked();
  const edited = { ...fields, customName: 'Parcels', contacts: [], dorrantAccessPointsIds: ['gate'] };
  expect((await backend.requests('PATCH', '/dorrant/service-access/post')).map(({ body }) => body)).toEqual([
    edited,
    { ...edited, active: false },
  ]);

  await press(/^Parcels/);
  await press('Remove Service Access');
  await press('Delete service access');
  await expect(text('Service access has been deleted')).toBeVisible();
  await expect(toggle('Parcels')).toBeHidden();
});
