import { page } from '#/platform/page';
import { EditionConfig } from './index';

/** The backends that an edition may have. */
export const Api = { PROD: 'PROD', TEST: 'TEST', INTERNAL: 'INTERNAL' } as const;
export type Api = (typeof Api)[keyof typeof Api];

const backends = {
  PROD: { url: EditionConfig.API_URL, clientSecret: EditionConfig.API_CLIENT_SECRET },
  TEST: { url: EditionConfig.TEST_API_URL, clientSecret: EditionConfig.TEST_API_CLIENT_SECRET },
  INTERNAL: { url: EditionConfig.INTERNAL_API_URL, clientSecret: EditionConfig.INTERNAL_API_CLIENT_SECRET },
};

/** The backends that this edition has. The app begins with the first. */
export const apis = Object.values(Api).filter((api) => backends[api].url);
export const firstApi: Api = apis[0] ?? Api.PROD;

/** In a browser one backend on this machine plays all of them, and tells by its name which one is meant. */
const local = (api: Api) => {
  if (!page.api) return undefined;
  const { protocol, port } = new URL(page.api);
  return `${protocol}//${api === Api.PROD ? 'localhost' : '127.0.0.1'}${port && `:${port}`}`;
};

/** The backend for the stored choice; one that the edition lacks falls back to the first. */
export function environment(stored?: Api) {
  const api = stored && apis.includes(stored) ? stored : firstApi;
  const here = local(api);
  return {
    api,
    url: here ?? backends[api].url,
    clientSecret: backends[api].clientSecret,
    /** `endpoint` is set where the pool is not the real one. */
    userPool: { ...EditionConfig.userPool, endpoint: here },
    reports: { ...EditionConfig.bugReportSystem, url: here ?? EditionConfig.bugReportSystem.url },
  };
}
