import { type Context, runInContext } from 'node:vm';
import { coreModules, expoModules, type Os, type Part } from './nativeParts';

/** What the modules' functions and properties answer: a function is called, anything else is the answer itself. */
export type Answers = Record<string, Record<string, unknown>>;
type Listener = (...args: unknown[]) => void;

/** What Expo's native modules and objects have in common. */
export class Emitter {
  #listeners = new Map<string, Set<Listener>>();
  readonly made: unknown[];
  /** `made`: what the app has made a native object with. */
  constructor(...made: unknown[]) {
    this.made = made;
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

/** The app has an `Error`, an `Array` and so on of its own: what it is given has to be made with these. */
export function giveTo(context: Context) {
  const its = runInContext('globalThis', context) as typeof globalThis;
  return function give(value: unknown): unknown {
    if (value instanceof Error) return new its.Error(value.message);
    if (value instanceof Uint8Array) return new its.Uint8Array(value);
    if (value instanceof Promise) {
      return new its.Promise((done, fail) => {
        value.then(
          (result) => done(give(result)),
          (reason) => fail(give(reason)),
        );
      });
    }
    if (Array.isArray(value)) return its.Array.from(value, give);
    if (!value || Object.getPrototypeOf(value) !== Object.prototype) return value;
    const entries = Object.entries(value).map(([name, item]) => [name, give(item)]);
    return Object.assign(new its.Object(), Object.fromEntries(entries));
  };
}

/** The native modules of the installed packages. `report` hears what the app asks of them in vain. */
export function nativeModules(os: Os, context: Context, answers: Answers, report: (fault: string) => void) {
  const give = giveTo(context);
  function respond(answer: unknown, self: unknown, args: unknown[]) {
    try {
      return give(typeof answer === 'function' ? answer.apply(self, args) : answer);
    } catch (reason) {
      throw give(reason);
    }
  }
  function refuse(fault: string): never {
    report(fault);
    throw give(new Error(fault));
  }

  const core: Record<string, object> = {};
  for (const [name, functions] of coreModules(os)) {
    const module: Record<string, unknown> = {};
    core[name] = module;
    for (const [called, { optional, parameters, returns }] of functions) {
      const answer = answers[name]?.[called];
      if (optional && answer === undefined) continue;
      module[called] = (...args: unknown[]) => {
        if (args.length !== parameters) refuse(`${name}.${called} takes ${parameters} arguments, not ${args.length}`);
        if (returns === 'value' && answer === undefined) refuse(`${name}.${called} has no answer`);
        return respond(answer ?? (returns === 'promise' ? Promise.resolve() : undefined), module, args);
      };
    }
  }

  function fill(target: object, name: string, { functions, properties }: Part) {
    for (const [called, kind] of functions) {
      const value = function (this: unknown, ...args: unknown[]) {
        const answer = answers[name]?.[called];
        if (answer === undefined) refuse(`${name}.${called} has no answer`);
        const result = respond(answer, this, args);
        return kind === 'async' ? give(Promise.resolve(result)) : result;
      };
      Object.defineProperty(target, called, { value, writable: true });
    }
    for (const property of properties) {
      const get = function (this: unknown) {
        return respond(answers[name]?.[property] ?? null, this, []);
      };
      Object.defineProperty(target, property, { get });
    }
  }
  const expo: Record<string, object> = {};
  for (const [name, module] of expoModules(os)) {
    const made = new Emitter();
    expo[name] = made;
    fill(made, name, module);
    for (const [inner, part] of module.classes) {
      const Inner = class extends Emitter {};
      fill(Inner.prototype, inner, part);
      Object.assign(made, { [inner]: Inner });
    }
    Object.assign(made, { __expo_module_name__: name });
  }
  return { core, expo };
}
