// Stands in for React Native's own module, which browsers lack; the bundler puts it there.
type Handler = () => boolean | null | undefined;
let handlers: { handle: Handler }[] = [];

/** As on Android: the newest handler first, until one says that it has dealt with the press. */
export function onBackButton() {
  for (const { handle } of handlers.toReversed()) if (handle()) return;
}

export default {
  exitApp() {},
  addEventListener(_event: 'hardwareBackPress', handle: Handler) {
    const entry = { handle };
    handlers.push(entry);
    return {
      remove() {
        handlers = handlers.filter((other) => other !== entry);
      },
    };
  },
};
