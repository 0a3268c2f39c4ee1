import { readdirSync, readFileSync } from 'node:fs';
import { type Context, createContext, runInContext, Script } from 'node:vm';
import { answersOf } from './answers';
import { Emitter, giveTo, nativeModules } from './nativeModules';
import type { Os } from './nativeParts';
import { network } from './network';
import { createScreen } from './screen';
import { storage } from './storage';

type Callable = Record<string, (...args: unknown[]) => void>;
type Report = (fault: string) => void;
const warning = 2;

/** What Node's engine has and the phones' has not. */
const notOnPhones = {
  globalThis: ['WebAssembly', 'SharedArrayBuffer', 'Atomics'],
  Intl: ['DisplayNames', 'ListFormat', 'Locale', 'PluralRules', 'RelativeTimeFormat', 'Segmenter'],
};

/** The phones' engine, with what is there before the app's code runs. */
function startEngine(report: Report) {
  const context = createContext();
  for (const [name, missing] of Object.entries(notOnPhones)) {
    for (const part of missing) delete runInContext(name, context)[part];
  }
  const give = giveTo(context);
  const timers = new Set<NodeJS.Timeout>();
  const keep = (timer: NodeJS.Timeout) => Number(timers.add(timer) && timer);
  /** The parts of the app that native code calls. */
  const callable = new Map<string, () => Callable>();
  Object.assign(context, {
    global: context,
    HermesInternal: { hasPromise: () => true },
    TextEncoder: class {
      encode = (text: string) => give(new TextEncoder().encode(text));
    },
    setTimeout: (call: () => void, wait: number, ...args: []) => keep(setTimeout(call, wait, ...args)),
    setInterval: (call: () => void, wait: number, ...args: []) => keep(setInterval(call, wait, ...args)),
    requestAnimationFrame: (call: (now: number) => void) => keep(setTimeout(() => call(performance.now()), 16)),
    clearTimeout,
    clearInterval: clearTimeout,
    cancelAnimationFrame: clearTimeout,
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, load: () => Callable) => callable.set(name, load),
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
    nativeLoggingHook: (message: string, level: number) => level === warning && report(message),
  });
  return {
    context,
    call(part: string, name: string, ...args: unknown[]) {
      const load = callable.get(part);
      load?.()[name]?.(...args);
    },
    stop() {
      for (const timer of timers) clearTimeout(timer);
    },
  };
}

type Exception = { message: string; stack: { methodName: string; lineNumber: number }[] };

/** The modules that do more than answer. */
const actors = (context: Context, hybridObjects: Record<string, object>, report: Report) => ({
  ExceptionsManager: {
    reportException: ({ message, stack }: Exception) =>
      report([message, ...stack.map(({ methodName, lineNumber }) => `  ${methodName}, line ${lineNumber}`)].join('\n')),
  },
  // These two put an object of their own beside themselves.
  NitroModules: {
    install() {
      context.NitroModulesProxy = { createHybridObject: (name: string) => hybridObjects[name] };
      return null;
    },
  },
  // Nothing runs on the thread that draws: there is none.
  WorkletsModule: {
    installTurboModule() {
      context.__workletsModuleProxy = new Proxy({}, { get: () => () => ({}) });
      return true;
    },
  },
});

/** A phone with the app on it. `folder`: where the app's bundle was written. */
export function createPhone(os: Os, folder: string, backend: string) {
  const bundles = `${folder}/_expo/static/js/${os}`;
  const bundle = `${bundles}/${readdirSync(bundles).find((file) => file.endsWith('.js'))}`;
  const app = new Script(readFileSync(bundle, 'utf8'), { filename: bundle });
  const kept = storage();
  /** The app's errors and warnings, and what it has asked of the phone in vain. */
  const faults: string[] = [];
  const report = (fault: string) => void faults.push(fault);
  let screen = createScreen();
  let close = () => {};

  return {
    bundle,
    faults,
    /** Starts the app; one that runs is closed before. */
    open() {
      close();
      const { context, call, stop } = startEngine(report);
      const net = network(backend, (event, payload) => call('RCTDeviceEventEmitter', 'emit', event, payload));
      close = () => {
        stop();
        net.disconnect();
      };
      screen = createScreen();
      const own = {
        ...kept.answers,
        ...net.answers,
        ...screen.answers,
        ...actors(context, kept.hybridObjects, report),
      };
      const { core, expo } = nativeModules(os, context, { ...answersOf(os), ...own }, report);
      Object.assign(context, {
        __turboModuleProxy: (name: string) => core[name] ?? null,
        nativeModuleProxy: core,
        nativeFabricUIManager: screen.renderer,
        expo: {
          EventEmitter: Emitter,
          NativeModule: Emitter,
          SharedObject: Emitter,
          SharedRef: Emitter,
          modules: expo,
          // What every view takes is enough: nobody looks at the colours here.
          getViewConfig: (name: string) => (expo[name] ? { validAttributes: {}, directEventTypes: {} } : null),
        },
      });
      app.runInContext(context);
      // What went wrong while the app was loading tells more than that there is none.
      if (faults.length) return;
      call('AppRegistry', 'runApplication', 'main', { rootTag: 1, initialProps: {}, fabric: true });
    },
    close: () => close(),
    texts: () => screen.texts(),
    type: (testId: string, text: string) => screen.type(testId, text),
    press: (testId: string) => screen.press(testId),
  };
}
