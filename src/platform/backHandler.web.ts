// Web stand-in for React Native's BackHandler, substituted in metro.config.js.
type Handler = () => boolean | null | undefined;
let handlers: { handle: Handler }[] = [];

/** As on Android: runs the handlers from newest to oldest until one returns true. */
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
