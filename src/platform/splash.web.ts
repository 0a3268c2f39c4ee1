// The page paints the app's name by itself until the first screen takes its place.
export const splash = { hide() {} };
