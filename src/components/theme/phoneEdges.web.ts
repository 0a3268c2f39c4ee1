/** A browser's page has no status bar and no home indicator. */
export const statusBarHeight = 0;
export const bottomInset = 0;
