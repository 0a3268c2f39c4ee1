/** Nothing to fetch on phones: every screen is in the bundle. */
export function preloadFirstScreens() {}
