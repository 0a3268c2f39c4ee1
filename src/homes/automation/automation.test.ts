import { expect, test, vi } from 'vitest';
import { liveHomes } from '#/testing/liveHomes';

const { open, stub, hold, requestsTo } = liveHomes();
const done = { done: true, error: null };
const rule = 'villa-rule-1';

test('a rule is removed when its deletion succeeds, and stays when it fails', async () => {
  const { home, homes, send, event, deleteRule } = await open();
  const listed = () => home().automation.rules.some(({ id }) => id === rule);
  await stub('DELETE', `/rule-engine/rules/${rule}`, { status: 400, body: { code: 2007 } });
  expect(await send(deleteRule(rule))).toEqual({ done: false, error: 2007 });
  expect([listed(), homes().pending, homes().automation.error]).toEqual([true, false, 2007]);

  await stub('DELETE', `/rule-engine/rules/${rule}`, { quiet: true });
  expect(await send(deleteRule(rule))).toEqual(done);
  expect([listed(), homes().pending]).toEqual([false, true]);
  await event('rule-deleted', { locationId: 'villa', id: rule });
  await vi.waitFor(() => expect(homes().pending).toBe(false));
});

test('two rules toggled concurrently are each loading until their own response', async () => {
  const { home, homes, send, updateRule } = await open();
  const busy = () => homes().automation.ruleLoading?.flatMap(({ id, loading }) => (loading ? id : []));
  const release = await hold('PATCH', '/rule-engine/rules/villa-rule-2');
  const slow = send(updateRule({ id: 'villa-rule-2', body: { enabled: true } }));
  await stub('PATCH', `/rule-engine/rules/${rule}`, { status: 400, body: { code: 2007 } });
  const failing = send(updateRule({ id: rule, body: { enabled: false } }));
  expect(busy()).toEqual(['villa-rule-2', rule]);
  expect(await failing).toEqual({ done: false, error: 2007 });
  expect(busy()).toEqual(['villa-rule-2']);
  await release();
  expect(await slow).toEqual(done);
  expect(busy()).toEqual([]);
  expect(home().automation.rules.slice(0, 2)).toMatchObject([{ enabled: true }, { enabled: true }]);
});

test('a new group is stored in the home it was created for, and its state follows commands', async () => {
  const { home, show, send, event, dispatch, createGroup, makeGroupAction, setRootLocation } = await open();
  const states = () => home().automation.groups.find(({ name }) => name === 'Hall')?.features?.generic?.states;
  const group = { name: 'Hall', devices: ['villa-bulb-1'], locationId: 'villa' };
  const release = await hold('POST', '/device-groups');
  const created = send(createGroup(group));
  dispatch(setRootLocation('cabin'));
  await release();
  expect(await created).toEqual(done);
  await vi.waitFor(() => expect(states()).toBeDefined());

  await show('villa');
  const id = home().automation.groups.find(({ name }) => name === 'Hall')!.id;
  await stub('POST', `/device-groups/${id}/action`, { quiet: true });
  await send(makeGroupAction({ id, body: { feature: 'generic', action: 'hue', value: 7 } }));
  expect(states()?.hue?.value).toBe(7);
  const change = { feature: 'generic', state: 'hue', value: 9, lastUpdated: '2001-01-01T00:00:00Z' };
  await event('device-group-state-changed', { locationId: 'villa', id, ...change });
  await vi.waitFor(() => expect(states()?.hue).toEqual({ value: 9, lastUpdated: change.lastUpdated }));
});

test('a command or a scene of a group that hangs does not arrive after a later one', async () => {
  const { home, send, makeGroupAction, triggerScene } = await open();
  const path = '/device-groups/villa-group-1';
  const switchTo = (value: boolean) =>
    makeGroupAction({ id: 'villa-group-1', body: { feature: 'generic', action: 'onoff', value } });
  const run = (sceneId: string) => triggerScene({ groupId: 'villa-group-1', sceneId });
  for (const [sentTo, hanging, later] of [
    ['action', switchTo(true), switchTo(false)],
    ['scenes/villa-scene-1/trigger', run('villa-scene-1'), run('villa-scene-2')],
  ] as const) {
    await hold('POST', `${path}/${sentTo}`);
    const first = send(hanging);
    await vi.waitFor(async () => expect(await requestsTo(`${path}/${sentTo}`)).toHaveLength(1));
    expect(await send(later)).toEqual(done);
    expect(await first).toEqual({ done: false, error: null });
  }
  expect(home().automation.scenes.map(({ pending }) => pending)).toEqual([false, false]);
});

test('a scene is pending until its run ends, also in a home that was left meanwhile', async () => {
  const { home, send, dispatch, setRootLocation, triggerScene } = await open();
  const pending = () => home().automation.scenes.map((scene) => scene.pending);
  const [first] = home().automation.scenes;
  const scene = { groupId: first!.groupId, sceneId: first!.id };
  const path = `/device-groups/${scene.groupId}/scenes/${scene.sceneId}/trigger`;
  const release = await hold('POST', path, { status: 400, body: { code: 2007 } });
  const failing = send(triggerScene(scene));
  expect(pending()).toEqual([true, false]);
  dispatch(setRootLocation('cabin'));
  await release();
  expect(await failing).toEqual({ done: false, error: 2007 });
  expect(pending()).toEqual([false, false]);
  dispatch(setRootLocation('villa'));
  expect(await send(triggerScene(scene))).toEqual(done);
  expect(pending()).toEqual([false, false]);
});
