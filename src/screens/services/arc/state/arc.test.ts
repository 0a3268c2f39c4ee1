import { afterEach, describe, expect, test, vi } from 'vitest';
import type { RequestAction } from '#/core/store/area';
import { simulatedBackend } from '#/testing/backend';

const load = async () => ({
  ...(await import('#/root/store')),
  ...(await import('#/core/navigation')),
  ...(await import('#/core/store/app')),
  ...(await import('#/core/store/area/outcome')),
  ...(await import('#/core/store/persistence')),
  ...(await import('#/platform/stateStore')),
  ...(await import('#/screens/login/state/auth')),
  ...(await import('#/homes/socket')),
  ...(await import('#/homes/locations/selection')),
  ...(await import('#/screens/installation/state/requests')),
  ...(await import('./areas')),
  ...(await import('./membership')),
  ...(await import('./signUp')),
  installation: await import('#/screens/installation/state/areas'),
});
let app: Awaited<ReturnType<typeof load>>;
const backend = simulatedBackend(async () => {
  app = await load();
});
let signOut = () => {};
afterEach(() => {
  signOut();
  app.wsDisconnect();
  vi.restoreAllMocks();
});

const person = { firstName: 'Kari', lastName: 'N', phoneCountryCode: 'NO', phone: '40000001' };
const contact = { ...person, phonePrefix: '0047', priority: 1 };
const refusal = { status: 400, body: { code: 2043 } };

async function start(as: string) {
  const navigate = vi.spyOn(app.NavigationService, 'navigate').mockImplementation(() => {});
  vi.spyOn(app.NavigationService, 'requestLocationHolderData').mockResolvedValue({
    ...person,
    email: 'asked@example.com',
  });
  const { dispatch, getState } = app.createAppStore({});
  signOut = () => dispatch(app.logoutSuccess());
  const send = <Result>(request: RequestAction<unknown, Result>) => app.dispatchRequest(dispatch, request);
  dispatch(app.setDeviceToken('push'));
  const email = `${as}@example.com`;
  await send(as === 'tech' ? app.technicianSignIn(email, 'Tech-1234') : app.signIn(email, 'Demo-1234'));
  await vi.waitFor(() => expect(getState().installation.arcServiceStatus).toBe('optional'), 10_000);

  async function show(id: string) {
    dispatch(app.switchRootLocation(id));
    await vi.waitFor(() => expect(getState().homes.locations[id]).toBeDefined(), 10_000);
  }
  function gather(resumed: boolean) {
    dispatch(app.installation.setLocationHolderData({ ...person, email: 'stored@example.com', role: 'OWNER' }));
    dispatch(app.openSignUp(app.selectSignUpSubject(getState(), resumed)));
    dispatch(app.addInstallationContact(contact));
    dispatch(app.setInstallationCodeWord('Heather'));
    navigate.mockClear();
  }
  async function install() {
    const address = { street: 'Storgata', number: '1', zipCode: '0155', city: 'Oslo', countryCode: 'NO' };
    await send(app.storeRootLocation({ name: 'Hut', address }));
    await send(app.storeGateway('7KQ2M9XT4LB0RV5H', 'AB12', false));
    gather(false);
  }
  return { dispatch, getState, send, navigate, show, gather, install, arc: () => getState().arc };
}

describe('the sign-up', () => {
  const steps = ['/locations', '/invitations', '/gateways', '/arc/membership'];
  const posts = async () => (await backend.requests('POST')).filter(({ path }) => steps.includes(path));

  test.each([
    { refused: undefined, calls: 4, error: null },
    { refused: '/locations', calls: 1, error: 2043 },
    { refused: '/invitations', calls: 2, error: 2043 },
    { refused: '/gateways', calls: 4, error: null },
    { refused: '/arc/membership', calls: 4, error: 2043 },
  ])('of a technician, with $refused refused', async ({ refused, calls, error }) => {
    const { send, install, arc, dispatch, getState, navigate } = await start('tech');
    await install();
    if (refused) await backend.stub('POST', refused, refusal);
    await send(app.createArc(false));

    expect((await posts()).map(({ path }) => path)).toEqual(steps.slice(0, calls));
    expect(arc()).toMatchObject({ loading: false, error, installation: { contacts: error ? [contact] : [] } });
    expect(navigate.mock.calls.map(([name]) => name)).toEqual(['Dashboard']);
    // A retry for the created home finds the contacts; the next installation does not.
    const created = refused !== '/locations';
    dispatch(app.openSignUp(app.selectSignUpSubject(getState(), created)));
    expect(arc().installation.contacts).toHaveLength(error && created ? 1 : 0);
    dispatch(app.openSignUp('another-home'));
    expect(arc().installation).toEqual(app.initialState.installation);
  });

  test('runs once; cancelled, it stops at its next step and does not hold up the next one', async () => {
    const { send, install, dispatch } = await start('tech');
    await install();
    const release = await backend.hold('POST', '/locations');
    const cancelled = [1, 2].map(() => send(app.createArc(false)));
    await vi.waitFor(async () => expect(await posts()).toHaveLength(1));
    dispatch(app.clearInstallationData());
    dispatch(app.installation.clearInstallationData());
    await install();
    await send(app.createArc(false));
    await release();
    await Promise.all(cancelled);
    expect(await posts()).toMatchObject([
      { body: { name: 'Hut', arcEnabled: true } },
      { body: { name: 'Hut', arcEnabled: true } },
      { body: { email: 'stored@example.com', role: 'OWNER', phonePrefix: '0047' } },
      { body: { installationCode: 'AB12' } },
      { body: { codeWord: 'Heather', doorCode: '', contacts: [contact], email: 'stored@example.com' } },
    ]);
  });

  test.each([
    { owner: { role: 'OWNER' }, email: 'owner@example.com', paths: ['/arc/membership'] },
    { owner: null, email: 'asked@example.com', paths: ['/invitations', '/arc/membership'] },
  ] as const)('resumed by a technician registers $email', async ({ owner, email, paths }) => {
    await backend.patchState({ homes: { cabin: { gateway: null, members: { owner, tech: { role: 'TECHNICIAN' } } } } });
    const { send, show, gather } = await start('tech');
    await show('cabin');
    gather(true);
    await send(app.createArc(true));
    expect(await posts()).toMatchObject(paths.map((path) => ({ path, body: { email, locationId: 'cabin' } })));
  });

  test("saves only the form's fields in an incomplete profile", async () => {
    await backend.patchState({ users: { owner: { phonePrefix: '' } }, homes: { cabin: { gateway: null } } });
    const { send, show, gather } = await start('owner');
    await show('cabin');
    gather(true);
    await send(app.createArc(true));
    const [saved] = (await backend.requests('PATCH', '/users/me')).slice(-1);
    expect(saved?.body).toEqual({ ...person, phonePrefix: '0047' });
    expect((await posts()).at(-1)?.body).toMatchObject({ email: 'owner@example.com' });
  });
});

describe('a membership', () => {
  test('is neither shown for nor sent to another home, and its password is not persisted', async () => {
    const { send, show, getState } = await start('owner');
    await show('villa');
    await send(app.fetchArc('Demo-1234'));
    app.persistor.flush();
    expect(app.stateStore.getString('arc')).toContain('villa');
    expect(app.stateStore.getString('arc')).not.toContain('Demo-1234');

    await show('cabin');
    expect(app.selectContacts(getState())).toEqual([]);
    expect(await send(app.updateArc({ doorCode: '1' }))).toMatchObject({ done: false });
    expect(await backend.requests('PATCH')).toEqual([]);
  });

  test('keeps what somebody else has changed since it was shown', async () => {
    const { send, show } = await start('owner');
    await show('villa');
    await send(app.fetchArc('Demo-1234'));
    const { contacts } = (await backend.state()).homes.villa.arc!;
    const theirs = { ...contact, id: 'theirs', phone: '40000009', priority: 3 };
    await backend.patchState({ homes: { villa: { arc: { contacts: [...contacts, theirs], doorCode: '99#' } } } });
    await send(app.addContact(contact));
    await backend.patchState({ homes: { villa: { arc: { doorCode: '88#' } } } });
    await send(app.updateArc({ codeWord: 'Heather' }));
    expect((await backend.state()).homes.villa.arc).toMatchObject({
      codeWord: 'Heather',
      doorCode: '88#',
      contacts: [contact, {}, {}, { id: 'theirs' }],
    });
  });

  test('refuses a change of a contact whom somebody else has deleted, and shows that', async () => {
    const { send, show, arc } = await start('owner');
    await show('villa');
    await send(app.fetchArc('Demo-1234'));
    const [gone, ...contacts] = (await backend.state()).homes.villa.arc!.contacts;
    await backend.patchState({ homes: { villa: { arc: { contacts } } } });
    expect(await send(app.updateContact({ id: gone!.id, firstName: 'Karin' }))).toMatchObject({ error: 2206 });
    await vi.waitFor(() => expect(arc().contacts).toEqual(contacts));
  });

  test('is read again after a change whose response was lost', async () => {
    const { send, show, arc } = await start('owner');
    await show('villa');
    await send(app.fetchArc('Demo-1234'));
    const { fetch } = globalThis;
    vi.spyOn(globalThis, 'fetch').mockImplementation(async (url, init) => {
      const response = await fetch(url, init);
      if (init?.method === 'PATCH') throw new TypeError('Network request failed');
      return response;
    });
    expect(await send(app.updateArc({ codeWord: 'Heather' }))).toMatchObject({ done: false });
    await vi.waitFor(() => expect(arc().codeWord).toBe('Heather'));
  });

  test('lets a new contact be changed though its refetch has failed', async () => {
    const { send, show, getState } = await start('owner');
    await show('villa');
    await send(app.fetchArc('Demo-1234'));
    await backend.stub('GET', '/arc/membership/villa', { ...refusal, times: 2 });
    await send(app.addContact(contact));
    await send(app.updateContact({ ...app.selectContacts(getState())[0]!, firstName: 'Karin' }));
    expect((await backend.state()).homes.villa.arc?.contacts[0]).toMatchObject({ firstName: 'Karin' });
  });

  test('keeps accepted changes when their refetches fail', async () => {
    const { send, show } = await start('owner');
    await show('villa');
    const { result } = await send(app.fetchArc('Demo-1234'));
    await backend.stub('GET', '/arc/membership/villa', { ...refusal, times: 9 });
    await send(app.updateArc({ codeWord: 'Heather' }));
    await send(app.updateArc({ codeWord: '', doorCode: '77' }));
    await send(app.deleteContact(result!.contacts[0].id!));
    await send(app.addContact(contact));
    await send(app.addContact({ ...contact, firstName: 'Ola', phone: '40000002', priority: 2 }));
    expect((await backend.state()).homes.villa.arc).toMatchObject({
      codeWord: 'Heather',
      doorCode: '77',
      contacts: [{ firstName: 'Kari' }, { firstName: 'Ola' }, { firstName: 'Liv', priority: 3 }],
    });
  });
});
