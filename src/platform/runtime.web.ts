import type { Runtime } from './runtime';

// On the web the URL's query selects edition, OS, locale and backend.
const query = new URLSearchParams(globalThis.location?.search ?? '');

const isLoopback = ({ hostname }: URL) => ['localhost', '127.0.0.1', '[::1]'].includes(hostname);

/** Accepts only loopback URLs, so that a crafted link cannot send credentials to another backend. */
function loopback(address: string | null): string | undefined {
  if (!address || !URL.canParse(address)) return undefined;
  return isLoopback(new URL(address)) ? address : undefined;
}

/** False if the value, at any depth, is a URL of a host other than loopback or the page's own. */
function isLocal(value: unknown): boolean {
  if (typeof value === 'object' && value !== null) return Object.values(value).every(isLocal);
  if (typeof value !== 'string' || !globalThis.location) return true;
  // Resolve against the page's URL, as a request would: "//host" names a host too.
  if (!URL.canParse(value, location.href)) return false;
  const url = new URL(value, location.href);
  return !url.host || url.host === location.host || isLoopback(url);
}

/** Parses JSON, falling back to the raw text. */
export function read(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

/** Reads repeated `name=key:value` parameters, split at the first colon. */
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
      .filter(([, value]) => isLocal(value)),
  ),
};
