// Walks the stops, through a driver for the browser or for a phone's bundle.
import type { RootState } from '#/core/store/rootState';
import type { Session, Step, Target } from '#/testing/tour';
import type { SentRequest } from '../../simulator/client';
import { type Stop, sessionKey } from './stops';

export type Driver = {
  /** Starts the app on fresh data, and waits until it is idle. */
  start(session: Session): Promise<void>;
  /** Restores the navigation state that the app started with. */
  rewind(): Promise<void>;
  navigate(route: string, params?: object): Promise<void>;
  dispatch(action: object): Promise<void>;
  press(target: Target): Promise<void>;
  fill(target: Target, value: string): Promise<void>;
  /** Waits until requests and rendering have stopped. */
  settle(): Promise<void>;
  state(): Promise<RootState>;
  /** The name of the focused screen. */
  route(): Promise<string | undefined>;
  /** What is wrong on the screen, and the errors since the previous call. */
  faults(): Promise<string[]>;
};

export const fromState = async (app: Pick<Driver, 'state'>, value: unknown): Promise<object | undefined> =>
  typeof value === 'function' ? value(await app.state()) : (value as object | undefined);

async function runSteps(driver: Driver, steps: Step[]) {
  for (const step of steps) {
    if ('navigate' in step) await driver.navigate(step.navigate, await fromState(driver, step.params));
    else if ('press' in step) await driver.press(step.press);
    else if ('fill' in step) await driver.fill(step.fill, step.value);
    else await driver.dispatch((await fromState(driver, step.dispatch))!);
    await driver.settle();
  }
}

async function reach(driver: Driver, { legs, steps, path }: Stop) {
  for (const { via, route, params } of legs) {
    await runSteps(driver, via);
    if (via.length > 0 && (await driver.route()) === route) continue;
    const given = params.filter(Boolean);
    const values = await Promise.all(given.map((value) => fromState(driver, value)));
    await driver.navigate(route, given.length > 0 ? Object.assign({}, ...values) : undefined);
    await driver.settle();
  }
  const focused = await driver.route();
  if (focused !== path.at(-1)) throw new Error(`not reached: the focused route is ${focused}`);
  await runSteps(driver, steps);
}

/** Such a stop may have changed the store or the backend, so the next one starts the app again. */
const interacts = ({ legs, steps }: Stop) =>
  [...legs.flatMap(({ via }) => via), ...steps].some((step) => !('navigate' in step));

/** Visits every stop, also after a fault. Resolves with one line per fault. */
export async function visit(driver: Driver, stops: Stop[], onStop?: (stop: Stop) => Promise<void>) {
  const report: string[] = [];
  let running: string | undefined;
  for (const stop of stops) {
    const faults: string[] = [];
    try {
      await (running === sessionKey(stop) ? driver.rewind() : driver.start(stop.session));
      await reach(driver, stop);
    } catch (error) {
      faults.push((error as Error).message);
    }
    faults.push(...(await driver.faults()));
    await onStop?.(stop);
    running = faults.length > 0 || interacts(stop) ? undefined : sessionKey(stop);
    report.push(...[...new Set(faults)].map((fault) => `${stop.id}: ${fault}`));
  }
  return report;
}

export const unservedFaults = (requests: SentRequest[]) =>
  requests.filter(({ status }) => status === 501).map(({ method, path }) => `not served: ${method} ${path}`);
