import type { Context } from 'node:vm';

type Exports = Record<string, unknown>;
type Factory = (...args: unknown[]) => void;

/**
 * Records the exports of every module that the bundle runs, by wrapping Metro's `__d`. This is how tests reach
 * `NavigationService` in a release bundle, which exposes nothing. Call it before the bundle runs.
 */
export function recordModules(context: Context) {
  const modules: Exports[] = [];
  const factories = { defined: 0, run: [] as Factory[] };
  let define: (factory: Factory, ...rest: unknown[]) => void;
  const recording = (factory: Factory, ...rest: unknown[]) => {
    factories.defined += 1;
    define(
      (...args) => {
        factories.run.push(factory);
        factory(...args);
        // A factory's arguments: global, require, importDefault, importAll, module, exports, dependencies.
        modules.push(Object((args[4] as { exports: unknown }).exports));
      },
      ...rest,
    );
  };
  Object.defineProperty(context, '__d', {
    get: () => recording,
    set(metroDefine) {
      define = metroDefine;
    },
  });
  /** The exports of the first module that has run and exports `name`. */
  const exportsWith = <Module>(name: keyof Module & string) =>
    modules.find((module) => Object.hasOwn(module, name)) as Module | undefined;
  return { exportsWith, factories };
}
