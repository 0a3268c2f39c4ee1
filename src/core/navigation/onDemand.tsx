import { type ComponentType, type FunctionComponent, useEffect, useState } from 'react';

/** Expo's `import()` puts a module that is already available in `_result`; otherwise `_result` is a promise. */
type Import<Module> = Promise<Module> & { _result?: Module | Promise<Module> };

type Options = {
  /** For decoration: render nothing, instead of throwing, if the module fails to load. */
  optional?: boolean;
};

type OnDemand<Props> = FunctionComponent<Props> & { preload(): void };

/**
 * A screen whose module is loaded when the screen first opens: `onDemand(() => import('./Screen'), 'Screen')`.
 *
 * Not `React.lazy`, which holds the content back for 300 ms after a fallback. `load` must return the `import()` itself:
 * `.then` or `async` would lose `_result`. Never wrap a navigator, since the resolver reads its `routes`.
 */
export function onDemand<Module, Name extends keyof Module>(
  load: () => Promise<Module>,
  name: Name,
  options?: Options,
): OnDemand<Module[Name] extends ComponentType<infer Props> ? Props : never>;
export function onDemand(load: () => Import<object>, name: string, { optional }: Options = {}): OnDemand<object> {
  const screenOf = (module: object) => (module as Record<string, ComponentType>)[name];

  type Loading = { Screen?: ComponentType; pending?: Promise<object>; error?: unknown };
  function start(): Loading {
    const pending = load();
    const module = pending._result;
    return module && !('then' in module) ? { Screen: screenOf(module) } : { pending };
  }

  function OnDemandScreen(props: object) {
    const [{ Screen, pending, error }, setLoading] = useState(start);
    useEffect(() => {
      pending?.then(
        (module) => setLoading({ Screen: screenOf(module) }),
        (reason) => setLoading({ error: reason }),
      );
    }, [pending]);
    if (error && !optional) throw error;
    return Screen ? <Screen {...props} /> : null;
  }
  // A failed preload is reported when the screen opens and loads again.
  return Object.assign(OnDemandScreen, { preload: () => void load().catch(() => {}) });
}
