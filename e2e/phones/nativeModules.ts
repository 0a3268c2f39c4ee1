import { type Context, runInContext } from 'node:vm';
import { coreModules, expoModules, type Members, type Os } from './nativeSpecs';

/** Stubs by module and member. A function is called; any other value is returned as it is. */
export type Stubs = Record<string, Record<string, unknown>>;
type Listener = (...args: unknown[]) => void;

/** Base class of Expo's native modules and shared objects. */
export class Emitter {
  #listeners = new Map<string, Set<Listener>>();
  readonly constructorArgs: unknown[];
  constructor(...args: unknown[]) {
    this.constructorArgs = args;
  }
  addListener(event: string, listener: Listener) {
    this.#listeners.set(event, (this.#listeners.get(event) ?? new Set()).add(listener));
    return { remove: () => this.removeListener(event, listener) };
  }
  removeListener(event: string, listener: Listener) {
    this.#listeners.get(event)?.delete(listener);
  }
  removeAllListeners(event: string) {
    this.#listeners.delete(event);
  }
  emit(event: string, ...args: unknown[]) {
    for (const listener of [...(this.#listeners.get(event) ?? [])]) listener(...args);
  }
}

/** Copies values into the app's realm, which has its own `Error`, `Array` and so on, so that `instanceof` works. */
export function realmCopier(context: Context) {
  const realm = runInContext('globalThis', context) as typeof globalThis;
  return function toRealm(value: unknown): unknown {
    if (value instanceof Error) return new realm.Error(value.message);
    if (value instanceof Uint8Array) return new realm.Uint8Array(value);
    if (value instanceof Promise) {
      return new realm.Promise((resolve, reject) => {
        value.then(
          (result) => resolve(toRealm(result)),
          (reason) => reject(toRealm(reason)),
        );
      });
    }
    if (Array.isArray(value)) return realm.Array.from(value, toRealm);
    if (!value || Object.getPrototypeOf(value) !== Object.prototype) return value;
    const entries = Object.entries(value).map(([name, item]) => [name, toRealm(item)]);
    return Object.assign(new realm.Object(), Object.fromEntries(entries));
  };
}

/** The native modules of the installed packages. `report` receives invalid and unstubbed calls. */
export function nativeModules(os: Os, context: Context, stubs: Stubs, report: (fault: string) => void) {
  const toRealm = realmCopier(context);
  function invoke(stub: unknown, self: unknown, args: unknown[]) {
    try {
      return toRealm(typeof stub === 'function' ? stub.apply(self, args) : stub);
    } catch (reason) {
      throw toRealm(reason);
    }
  }
  function fail(fault: string): never {
    report(fault);
    throw toRealm(new Error(fault));
  }

  const core: Record<string, object> = {};
  for (const [name, functions] of coreModules(os)) {
    const module: Record<string, unknown> = {};
    core[name] = module;
    for (const [method, { optional, parameters, returns }] of functions) {
      const stub = stubs[name]?.[method];
      if (optional && stub === undefined) continue;
      module[method] = (...args: unknown[]) => {
        if (args.length !== parameters) fail(`${name}.${method} takes ${parameters} arguments, not ${args.length}`);
        if (returns === 'value' && stub === undefined) fail(`${name}.${method} has no stub`);
        return invoke(stub ?? (returns === 'promise' ? Promise.resolve() : undefined), module, args);
      };
    }
  }

  function fill(target: object, name: string, { functions, properties }: Members) {
    for (const [method, kind] of functions) {
      const value = function (this: unknown, ...args: unknown[]) {
        const stub = stubs[name]?.[method];
        if (stub === undefined) fail(`${name}.${method} has no stub`);
        const result = invoke(stub, this, args);
        return kind === 'async' ? toRealm(Promise.resolve(result)) : result;
      };
      Object.defineProperty(target, method, { value, writable: true, enumerable: true });
    }
    for (const property of properties) {
      const get = function (this: unknown) {
        return invoke(stubs[name]?.[property] ?? null, this, []);
      };
      Object.defineProperty(target, property, { get });
    }
  }
  const expo: Record<string, object> = {};
  for (const [name, module] of expoModules(os)) {
    const instance = new Emitter();
    expo[name] = instance;
    fill(instance, name, module);
    for (const [inner, members] of module.classes) {
      const Inner = class extends Emitter {};
      fill(Inner.prototype, inner, members);
      Object.assign(instance, { [inner]: Inner });
    }
    const view = {};
    if (module.view) fill(view, name, module.view);
    Object.assign(instance, { __expo_module_name__: name, ViewPrototypes: { [name]: view } });
  }
  return { core, expo };
}
