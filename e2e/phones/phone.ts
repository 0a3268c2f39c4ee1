import { readdirSync, readFileSync } from 'node:fs';
import { type Context, createContext, runInContext, Script } from 'node:vm';
import type { Env } from '#/core/config/editions';
import { recordModules } from './bundleModules';
import { Emitter, nativeModules, realmCopier } from './nativeModules';
import type { Os } from './nativeSpecs';
import { network } from './network';
import { createScreen, type ViewTarget } from './screen';
import { storage } from './storage';
import { stubsFor } from './stubs';

type Callable = Record<string, (...args: unknown[]) => void>;
type Report = (text: string) => void;
const warning = 2;

/** Built-ins that V8 has and Hermes lacks, by the expression that evaluates to their owner. */
const missingInHermes = {
  globalThis: ['WebAssembly', 'SharedArrayBuffer', 'Atomics', 'FinalizationRegistry', 'Iterator'],
  Array: ['fromAsync'],
  'Array.prototype': ['toSorted'],
  Object: ['groupBy'],
  Map: ['groupBy'],
  Promise: ['withResolvers'],
  'Object.getPrototypeOf(Object.getPrototypeOf([].values()))':
    'drop every filter find flatMap forEach map reduce some take toArray'.split(' '),
  Intl: ['DisplayNames', 'ListFormat', 'Locale', 'PluralRules', 'RelativeTimeFormat', 'Segmenter'],
};

/** A JavaScript context with the globals that Hermes and React Native provide before the bundle runs. */
function startEngine(report: Report) {
  const context = createContext();
  for (const [name, missing] of Object.entries(missingInHermes)) {
    for (const member of missing) delete runInContext(name, context)[member];
  }
  const toRealm = realmCopier(context);
  const timers = new Set<NodeJS.Timeout>();
  const track = (timer: NodeJS.Timeout) => Number(timers.add(timer) && timer);
  /** As on a phone, an exception in a timer goes to React Native's global error handler. */
  const guarded =
    (call: (...args: unknown[]) => void) =>
    (...args: unknown[]) =>
      context.ErrorUtils.applyWithGuard(call, undefined, args);
  /** JavaScript modules that native code calls. */
  const callable = new Map<string, () => Callable>();
  Object.assign(context, {
    global: context,
    HermesInternal: { hasPromise: () => true },
    TextEncoder: class {
      encode = (text: string) => toRealm(new TextEncoder().encode(text));
    },
    setTimeout: (call: () => void, wait: number, ...args: []) => track(setTimeout(guarded(call), wait, ...args)),
    setInterval: (call: () => void, wait: number, ...args: []) => track(setInterval(guarded(call), wait, ...args)),
    requestAnimationFrame: (call: (now: number) => void) =>
      track(
        setTimeout(
          guarded(() => call(performance.now())),
          16,
        ),
      ),
    clearTimeout,
    clearInterval: clearTimeout,
    cancelAnimationFrame: clearTimeout,
    __nativeComponentRegistry__hasComponent: () => true,
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, load: () => Callable) => callable.set(name, load),
    nativeLoggingHook: (message: string, level: number) => level === warning && report(message),
  });
  return {
    context,
    call(module: string, name: string, ...args: unknown[]) {
      const load = callable.get(module);
      load?.()[name]?.(...args);
    },
    stop() {
      for (const timer of timers) clearTimeout(timer);
    },
  };
}

type Exception = { message: string; stack: { methodName: string; lineNumber: number }[] };

/** An object on which every other method returns a new object. Worklets accepts only objects of the app's own realm. */
const inertProxy = (context: Context, methods: object) =>
  runInContext(
    '(methods) => new Proxy(methods, { get: (_, name) => methods[name] ?? (() => ({})) })',
    context,
  )(methods);

/** Stubs with side effects. */
const activeStubs = (context: Context, hybridObjects: Record<string, object>, report: Report, speak: Report) => ({
  AccessibilityInfo: { announceForAccessibility: speak },
  AccessibilityManager: { announceForAccessibilityWithOptions: speak },
  ExceptionsManager: {
    reportException: ({ message, stack }: Exception) =>
      report([message, ...stack.map(({ methodName, lineNumber }) => `  ${methodName}, line ${lineNumber}`)].join('\n')),
  },
  // Nitro, Worklets and Reanimated install a global proxy.
  NitroModules: {
    install() {
      context.NitroModulesProxy = { createHybridObject: (name: string) => hybridObjects[name] };
      return null;
    },
  },
  // There is no UI thread: worklets never run, and a shared value keeps its initial value.
  WorkletsModule: {
    installTurboModule() {
      context.__workletsModuleProxy = inertProxy(context, { synchronizableGetBlocking: () => false });
      return true;
    },
    start: true,
  },
  ReanimatedModule: {
    installTurboModule() {
      const getStaticFeatureFlag = (flag: string) => flag === 'USE_SYNCHRONIZABLE_FOR_MUTABLES';
      context.__reanimatedModuleProxy = inertProxy(context, { getStaticFeatureFlag });
      return true;
    },
  },
});

const compiled = new Map<string, Script>();

/** Native code that no installed package provides: modules, and the configuration of views, by name. */
export type ExtraNative = { modules: Record<string, object>; views: Record<string, object> };
type Options = { edition?: Env; secrets?: Record<string, string>; extra?: ExtraNative };

/** A phone with the app on it. `folder`: where the app's bundle was written. */
export function createPhone(
  os: Os,
  folder: string,
  backend: string,
  { edition = 'varnik', secrets, extra }: Options = {},
) {
  const bundles = `${folder}/_expo/static/js/${os}`;
  const bundle = `${bundles}/${readdirSync(bundles).find((file) => file.endsWith('.js'))}`;
  const app = compiled.get(bundle) ?? new Script(readFileSync(bundle, 'utf8'), { filename: bundle });
  compiled.set(bundle, app);
  const persisted = storage(secrets);
  /** The app's errors and warnings, and its invalid or unstubbed native calls. */
  const faults: string[] = [];
  const report = (fault: string) => void faults.push(fault);
  const announcements: string[] = [];
  const speak = (text: string) => void announcements.push(text);
  let screen = createScreen();
  let close = () => {};
  let isRequesting = () => false;
  let recorded: ReturnType<typeof recordModules> | undefined;
  let modules: Record<string, object> = {};
  let render = () => {};
  let recreate = () => {};
  let emitNative = (_event: string, _payload: object) => {};
  let toRealm = (value: unknown) => value;

  return {
    bundle,
    faults,
    /** What the app has had the screen reader say. */
    announcements,
    /** Starts the app, closing a running instance first. `headless` only runs the entry file, as for a background task. */
    open({ headless = false } = {}) {
      close();
      const { context, call, stop } = startEngine(report);
      emitNative = (event, payload) => call('RCTDeviceEventEmitter', 'emit', event, payload);
      const net = network(backend, edition, report, emitNative);
      ({ isRequesting } = net);
      close = () => {
        stop();
        screen.close();
        net.disconnect();
      };
      toRealm = realmCopier(context);
      screen = createScreen(toRealm);
      const own = {
        ...persisted.stubs,
        ...net.stubs,
        ...screen.stubs,
        ...activeStubs(context, persisted.hybridObjects, report, speak),
      };
      const { core, expo } = nativeModules(os, context, { ...stubsFor(os, edition), ...own }, report);
      Object.assign(core, extra?.modules);
      Object.assign(context, {
        RN$LegacyInterop_UIManager_getConstants: () => toRealm(extra?.views ?? {}),
        RN$LegacyInterop_UIManager_getConstantsForViewManager: (name: string) => toRealm(extra?.views[name] ?? {}),
        __turboModuleProxy: (name: string) => core[name] ?? null,
        nativeModuleProxy: core,
        nativeFabricUIManager: screen.renderer,
        expo: {
          EventEmitter: Emitter,
          NativeModule: Emitter,
          SharedObject: Emitter,
          SharedRef: Emitter,
          modules: expo,
          // The common view props suffice: the tests do not inspect view-specific ones.
          getViewConfig: (name: string) => (expo[name] ? { validAttributes: {}, directEventTypes: {} } : null),
        },
      });
      recorded = recordModules(context);
      app.runInContext(context);
      // Keep the load error as the only fault; running the app would add "not registered".
      if (faults.length) return;
      modules = expo;
      let rootTag = 1;
      render = () => call('AppRegistry', 'runApplication', 'main', { rootTag, initialProps: {}, fabric: true });
      recreate = () => {
        context.RN$stopSurface(rootTag);
        rootTag += 10;
        render();
      };
      if (!headless) render();
    },
    /** Android replaces the activity while the app runs on, as after a change of the font size. */
    recreate: () => recreate(),
    /** Opens the app after a headless start. */
    render: () => render(),
    /** Sends an event of React Native or of a package for it. */
    emitNative: (event: string, payload = {}) => emitNative(event, payload),
    /** Sends an event of an Expo module. */
    emit: (module: string, event: string, payload: unknown) =>
      (modules[module] as Emitter).emit(event, toRealm(payload)),
    close: () => close(),
    /** Whether an HTTP request awaits its response. */
    isRequesting: () => isRequesting(),
    texts: () => screen.texts(),
    type: (target: ViewTarget, text: string) => screen.type(target, text),
    press: (target: ViewTarget) => screen.press(target),
    screen: () => screen,
    exportsWith: <Module>(name: keyof Module & string) => recorded?.exportsWith<Module>(name),
    /** How many modules the bundle defines, and the factories of those that have run. */
    factories: () => recorded!.factories,
    toRealm: <Value>(value: Value) => toRealm(value) as Value,
  };
}
