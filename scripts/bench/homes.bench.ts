import { bench } from 'vitest';
import { actionOf } from '#/homes/events';
import { selectDevice, selectRule } from '#/homes/selectors';
import { initialState } from '#/homes/state';
import { createAppStore } from '#/root/store';
import { homeRecord } from '#/testing/homes';

// What a live event costs in a home of 200 devices and 40 rules.
const list = <Entry>(length: number, entry: (at: number) => Entry) => Array.from({ length }, (_, at) => entry(at));
const lastUpdated = '2024-03-01T12:00:00.000Z';
const states = Object.fromEntries(
  ['onoff', 'level', 'demand', 'voltage', 'current', 'summation'].map((name) => [name, { value: 0, lastUpdated }]),
);
const home = homeRecord('big', {
  devices: list(200, (at) => ({
    id: `device-${at}`,
    modelId: '',
    features: { smartplug: { states }, diagnostic: { states } },
  })),
  automation: {
    groups: [],
    scenes: [],
    rules: list(40, (at) => ({ id: `rule-${at}`, ruleType: 'ALARM', name: '', enabled: true })),
  },
});
const store = createAppStore({
  homes: { ...initialState, selectedRootId: 'big', locations: { big: home } },
});

let turn = 0;
function event() {
  turn += 1;
  const changes = [{ feature: 'smartplug', stateName: 'onoff', value: turn % 2 === 0 }];
  const timestamp = new Date(Date.parse(lastUpdated) + turn).toISOString();
  const deviceId = `device-${turn % 200}`;
  const action = actionOf('device-state-changed', { rootLocationId: 'big', deviceId, changes, timestamp });
  if (action) store.dispatch(action);
}
function look() {
  const root = store.getState();
  for (let at = 0; at < 200; at += 1) selectDevice(root, `device-${at}`);
  for (let at = 0; at < 40; at += 1) selectRule(root, `rule-${at}`);
}

bench('a live event in the store', event);
bench('the same, and 240 tiles that look for their own', () => {
  event();
  look();
});
