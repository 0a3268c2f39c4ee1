import { bench } from 'vitest';
import { actionOf } from '#/homes/events';
import { selectDevice, selectRule } from '#/homes/selectors';
import { initialState } from '#/homes/state';
import { createAppStore } from '#/root/store';
import { homeRecord } from '#/testing/homes';

// What a live event costs in a home of 200 devices and 40 rules.
const list = <Entry>(length: number, entry: (index: number) => Entry) =>
  Array.from({ length }, (_, index) => entry(index));
const lastUpdated = '2024-03-01T12:00:00.000Z';
const states = Object.fromEntries(
  ['onoff', 'level', 'demand', 'voltage', 'current', 'summation'].map((name) => [name, { value: 0, lastUpdated }]),
);
const home = homeRecord('big', {
  devices: list(200, (index) => ({
    id: `device-${index}`,
    modelId: '',
    features: { smartplug: { states }, diagnostic: { states } },
  })),
  automation: {
    groups: [],
    scenes: [],
    rules: list(40, (index) => ({ id: `rule-${index}`, ruleType: 'ALARM', name: '', enabled: true })),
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
function runSelectors() {
  const root = store.getState();
  for (let index = 0; index < 200; index += 1) selectDevice(root, `device-${index}`);
  for (let index = 0; index < 40; index += 1) selectRule(root, `rule-${index}`);
}

bench('a live event in the store', event);
bench('a live event and the selectors of 240 tiles', () => {
  event();
  runSelectors();
});
