import { once } from 'node:events';
import type { AddressInfo } from 'node:net';
import { setTimeout as sleep } from 'node:timers/promises';
import { onTestFinished, vi } from 'vitest';
import type { Target } from '#/testing/tour';
import { backendAt } from '../../simulator/client';
import { createSimulator } from '../../simulator/server';
import { isLoadingDashboard, prepareSession } from '../session';
import { textFaults } from '../tour/texts';
import { type Driver, unservedFaults } from '../tour/visit';
import type { Os } from './nativeSpecs';
import { createPhone, type ExtraNative } from './phone';
import { screenReader } from './screenReader';

const folder = process.env.BUNDLES ?? '.expo';

/** Drives a phone's bundle for the tour, against a simulator that lives as long as the current test. */
export async function phoneDriver(os: Os, extra?: ExtraNative) {
  const { server, close } = createSimulator('');
  await once(server.listen(0, '127.0.0.1'), 'listening');
  const origin = `http://localhost:${(server.address() as AddressInfo).port}`;
  const backend = backendAt(origin);
  let phone = createPhone(os, `${folder}/${os}`, origin);
  let initialState = '';
  let checkedRequests = 0;
  onTestFinished(() => {
    phone.close();
    close();
  });

  const navigation = () => phone.exportsWith<typeof import('#/core/navigation')>('NavigationService')!;
  const route = async () => navigation()?.navigator.current?.getCurrentRoute()?.name;
  const store = () => phone.screen().store();

  function toViewTarget(target: Target) {
    if (typeof target === 'string') return target;
    if ('label' in target) return target;
    return { label: phone.exportsWith<typeof import('#/core/i18n')>('formatMessage')!.formatMessage(target.text) };
  }

  /** Waits for the control: it may come with a response or an event. */
  async function find(target: Target) {
    const view = toViewTarget(target);
    await vi.waitFor(() => void phone.screen().find(view), { timeout: 10_000 });
    return view;
  }

  async function settle() {
    const activity = async () => {
      const requests = await backend.requests();
      return phone.isRequesting() ? Number.NaN : requests.length + phone.screen().commits();
    };
    // Bounded, since a screen may poll or animate without end.
    let quietRounds = 0;
    let previous = await activity();
    for (let round = 0; round < 100 && quietRounds < 3; round += 1) {
      await sleep(15);
      const current = await activity();
      quietRounds = current === previous ? quietRounds + 1 : 0;
      previous = current;
    }
  }

  const driver: Driver = {
    async start(session) {
      phone.close();
      checkedRequests = 0;
      const secrets = await prepareSession(backend, { scenario: 'demo', ...session }, 'en');
      phone = createPhone(os, `${folder}/${os}`, origin, { edition: session.edition, secrets, extra });
      phone.open();
      const started = async () => {
        const focused = await route();
        return phone.faults.length > 0 || (focused && (session.as === null || focused !== 'Login'));
      };
      await vi.waitUntil(started, { timeout: 30_000, interval: 20 });
      await settle();
      await vi.waitUntil(async () => !isLoadingDashboard(await route(), store().getState()), { timeout: 30_000 });
      await settle();
      initialState = JSON.stringify(navigation().navigator.getRootState());
    },
    async rewind() {
      navigation().navigator.resetRoot(phone.toRealm(JSON.parse(initialState)));
      await settle();
    },
    navigate: async (name, params) =>
      navigation().NavigationService.navigate(name as never, phone.toRealm(params) as never),
    dispatch: async (action) => void store().dispatch(phone.toRealm(action) as never),
    press: async (target) => phone.press(await find(target)),
    fill: async (target, value) => phone.type(await find(target), value),
    settle,
    state: async () => store().getState(),
    route,
    async faults() {
      const requests = await backend.requests();
      const unserved = unservedFaults(requests.slice(checkedRequests));
      checkedRequests = requests.length;
      const screen = phone.screen();
      const collapsed = screen.collapsed().map((view) => `size 0: ${view}`);
      const scaling = screen.scalingTexts().map((text) => `scales with the system font: ${text}`);
      // React Native reports every error that reaches the error screen.
      const errors = phone.faults.splice(0).map((fault) => fault.split('\n', 6).join('\n'));
      const unheard = screenReader(os, screen).faults();
      return [...errors, ...unserved, ...textFaults(screen.visibleTexts()), ...collapsed, ...scaling, ...unheard];
    },
  };
  return { driver, backend, phone: () => phone };
}
