import { runtime } from '#/platform/runtime';
import { EditionConfig as config } from './index';

/** The backends that an edition may have. */
export const Api = { PROD: 'PROD', TEST: 'TEST', INTERNAL: 'INTERNAL' } as const;
export type Api = (typeof Api)[keyof typeof Api];

const backends = {
  PROD: { url: config.API_URL, clientSecret: config.API_CLIENT_SECRET, userPool: config.cognitoProdAuth },
  TEST: { url: config.TEST_API_URL, clientSecret: config.TEST_API_CLIENT_SECRET, userPool: config.cognitoTestAuth },
  INTERNAL: {
    url: config.INTERNAL_API_URL,
    clientSecret: config.INTERNAL_API_CLIENT_SECRET,
    userPool: config.cognitoInternalAuth,
  },
};

/** The backends that this edition has. The app begins with the first. */
export const apis = Object.values(Api).filter((api) => backends[api].url);
export const firstApi: Api = apis[0] ?? Api.PROD;

/** In a browser one backend on this machine plays them all. The name by which it is called tells which one is meant. */
function local(api: Api) {
  if (!runtime.api) return undefined;
  const { protocol, port } = new URL(runtime.api);
  return `${protocol}//${api === Api.PROD ? 'localhost' : '127.0.0.1'}${port && `:${port}`}`;
}

/** The backend of the stored choice, or the first if the edition lacks that one. `poolEndpoint`: not the real pool. */
export function environment(stored?: Api) {
  const api = stored && apis.includes(stored) ? stored : firstApi;
  const url = local(api);
  return { api, ...backends[api], ...(url && { url }), poolEndpoint: url };
}
