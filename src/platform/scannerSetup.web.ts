import { prepareZXingModule } from 'barcode-detector';

/** The decoder comes with the page, not from a server of others. */
export function setupScanner() {
  prepareZXingModule({
    overrides: {
      locateFile: (path: string, prefix: string) => (path.endsWith('.wasm') ? `/${path}` : prefix + path),
    },
  });
}
