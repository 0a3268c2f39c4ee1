import { expect, type Page } from '@playwright/test';
import type { TestHandle } from '#/root/testHandle.web';
import type { Session, Target } from '#/testing/tour';
import type { App, StartOptions } from '../app';
import type { Backend } from '../fixtures';
import { pageFaults } from './pageFaults';
import { type Driver, unservedFaults } from './visit';

declare const testHandle: TestHandle;

type Context = { page: Page; app: App; backend: Backend };

/** `configure` adds the OS and the language to a row's session. */
export function browserDriver(
  { page, app, backend }: Context,
  configure: (session: Session) => StartOptions = (session) => session,
): Driver {
  let initialState = '';
  let checkedRequests = 0;

  async function find(target: Target) {
    let matches = page.getByTestId(String(target));
    if (typeof target !== 'string') {
      const text = 'text' in target ? await app.text(target.text) : target.label;
      const pattern = new RegExp(`^${text.replace(/[^\p{L}\d ]/gu, '\\$&')}$`, 'i');
      matches = page.getByText(pattern).or(page.getByLabel(pattern));
    }
    // Dialogs come last in the document.
    const control = matches.filter({ visible: true }).last();
    await expect(control, `no control ${JSON.stringify(target)}`).toBeVisible({ timeout: 10_000 });
    return control;
  }

  return {
    async start(session) {
      checkedRequests = 0;
      await app.start({ scenario: 'demo', ...configure(session) });
      initialState = await page.evaluate(() => JSON.stringify(testHandle.navigator.getRootState()));
    },
    async rewind() {
      await page.evaluate((state) => testHandle.navigator.resetRoot(JSON.parse(state)), initialState);
      await app.settle();
    },
    navigate: app.navigate as Driver['navigate'],
    dispatch: app.dispatch,
    press: async (target) => (await find(target)).click({ timeout: 10_000 }),
    fill: async (target, value) => (await find(target)).fill(value, { timeout: 10_000 }),
    settle: app.settle,
    state: app.state,
    route: app.route,
    async faults() {
      const onPage = await pageFaults(page);
      const requests = await backend.requests();
      const unserved = unservedFaults(requests.slice(checkedRequests));
      checkedRequests = requests.length;
      return [...app.errors.splice(0), ...unserved, ...onPage];
    },
  };
}
