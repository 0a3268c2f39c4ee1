/** Spread over a view: a press there leaves the keyboard open, as it does on phones by itself. */
export const keepFocus = {};
