import { expect, test, vi } from 'vitest';
import { liveHomes } from '#/testing/liveHomes';
import settings from '../../../build-settings.json';

const { open, patchState, requestsTo } = liveHomes();
const done = { done: true, error: null };

test('a repeated alarm event is stored once, and only an event resolves the alarm', async () => {
  const { home, send, event, fetchAubrelAlarms, updateAubrelAlarm } = await open();
  const alarm = () => home().aubrelAlarms.find(({ id }) => id === 'villa-care-alarm-1');
  await send(fetchAubrelAlarms('villa'));
  const count = home().aubrelAlarms.length;
  const fresh = { id: 'fresh', type: 'TEMPERATURE', createdAt: '2026-01-01T00:00:00Z', userName: 'A', resolved: false };
  for (const triggered of [alarm()!, fresh, fresh]) await event('aubrel-alarm-triggered', triggered);
  await vi.waitFor(() => expect(home().aubrelAlarms.at(-1)).toEqual(fresh));
  expect(home().aubrelAlarms).toHaveLength(count + 1);

  const resolution = { action: 'CALLED_EMERGENCY_SERVICE', comment: 'On the way' } as const;
  expect(await send(updateAubrelAlarm('villa-care-alarm-1', 'owner', resolution))).toEqual(done);
  expect(alarm()).toMatchObject({ ...resolution, resolverId: 'owner' });
  await vi.waitFor(() => expect(alarm()).toMatchObject({ resolved: true, resolvedBy: 'Olga Moen' }));
});

test('rules are updated individually and toggled by type', async () => {
  const app = await open();
  const { home, send, dispatch } = app;
  const active = () => home().aubrelRules.map((rule) => rule.active);
  const ruleTypes = ['MOVEMENT', 'ROOM_OCCUPANCY'] as const;
  const off = app.toggleAubrelRuleTypeActive({ locationId: 'villa', ruleTypes: [...ruleTypes], active: false });
  await send(app.fetchAubrelRules('villa'));
  expect(await send(off)).toEqual(done);
  expect(active()).toEqual([false, true, false]);
  await send(app.updateAubrelTemperatureRule('villa-care-2', { minTemperature: null }));
  expect(home().aubrelRules[1]).toMatchObject({ name: 'Not too cold', minTemperature: null });
  await send(app.deleteAubrelRule('villa-care-1'));
  expect(active()).toEqual([true, false]);

  const { result, ...outcome } = await app.dispatchRequest(dispatch, app.fetchAubrelRule('villa-care-2'));
  expect([outcome, result?.name]).toEqual([done, 'Not too cold']);

  // Fails the request if the home that should store the response is not loaded.
  const on = { locationId: 'cabin', ruleTypes: [...ruleTypes], active: true };
  expect(await send(app.toggleAubrelRuleTypeActive(on))).toEqual({ done: false, error: 9006 });
  dispatch(app.setRootLocation(null));
  expect(await send(app.toggleAubrelRuleTypeActive({ ...on, locationId: 'villa' }))).toEqual({
    done: false,
    error: 9025,
  });
  expect(active()).toEqual([true, false]);
});

test("the person's data are sent whole, with what somebody else has changed since they were shown", async () => {
  // The backend sends the service to this edition only.
  const { EditionConfig } = await import('#/core/config');
  vi.spyOn(EditionConfig, 'COMPANY_ID', 'get').mockReturnValue(settings.editions.ketorin.COMPANY_ID);
  const { home, send, updateAubrelService } = await open();
  const data = { userName: 'Arne', countryCode: 'SE', phoneNumber: '701234567' };
  await patchState({ homes: { villa: { services: { AUBREL: { data } } } } });
  expect(await send(updateAubrelService({ locationId: 'villa', userName: 'Arne' }))).toEqual(done);
  expect(home().services.find(({ name }) => name === 'AUBREL')?.data).toEqual(data);
  expect(await requestsTo('/locations/villa/services/AUBREL/data')).toMatchObject([
    { method: 'PATCH', body: { data } },
  ]);
});
