// The splash screen is the element `#start` of scripts/page.html.
export const splash = { hide: () => globalThis.document?.getElementById('start')?.remove() };
