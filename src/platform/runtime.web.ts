import type { Runtime } from './runtime';

// The browser's phone: the page's address chooses edition, phone, language and backend.
const query = new URLSearchParams(globalThis.location?.search ?? '');

const isLoopback = ({ hostname }: URL) => ['localhost', '127.0.0.1', '[::1]'].includes(hostname);

/** An address of this machine, or nothing: no link may sign anybody in at a backend of its own. */
function loopback(address: string | null): string | undefined {
  if (!address || !URL.canParse(address)) return undefined;
  return isLoopback(new URL(address)) ? address : undefined;
}

/** False for a value that names, at any depth, a server other than this machine or the page's own. */
function staysHere(value: unknown): boolean {
  if (typeof value === 'object' && value !== null) return Object.values(value).every(staysHere);
  if (typeof value !== 'string' || !globalThis.location) return true;
  // Read against the page's address, as a request would be: "//host" names a server too.
  if (!URL.canParse(value, location.href)) return false;
  const url = new URL(value, location.href);
  return !url.host || url.host === location.host || isLoopback(url);
}

/** JSON where it is JSON, else the text itself. */
export function read(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

/** The values given as `name=key:value`, split at the first colon. */
export const given = (name: string): Record<string, string> =>
  Object.fromEntries(
    query.getAll(name).map((text) => [text.slice(0, text.indexOf(':')), text.slice(text.indexOf(':') + 1)]),
  );

export const runtime: Runtime = {
  edition: query.get('edition') ?? 'varnik',
  os: query.get('os') === 'android' ? 'android' : 'ios',
  locale: query.get('locale') ?? globalThis.navigator?.language,
  api: loopback(query.get('api')) ?? loopback(globalThis.location?.origin ?? null),
  settings: Object.fromEntries(
    Object.entries(given('set'))
      .map(([name, text]) => [name, read(text)])
      .filter(([, value]) => staysHere(value)),
  ),
};
