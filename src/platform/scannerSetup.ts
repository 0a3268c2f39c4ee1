/** Called once before a scanner opens. The phones' camera reads codes by itself. */
export function setupScanner() {}
