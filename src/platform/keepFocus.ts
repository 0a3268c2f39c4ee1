/** Spread on a view so that pressing it does not blur the focused input. A no-op on phones. */
export const keepFocus = {};
