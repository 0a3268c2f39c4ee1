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

/** This edition's backends; the first is the default. */
export const apis = Object.values(Api).filter((api) => backends[api].url);
export const firstApi: Api = apis[0] ?? Api.PROD;

/** One local simulator serves every backend, and the host name tells it which is meant. */
function local(api: Api) {
  if (!runtime.api) return undefined;
  const { protocol, port } = new URL(runtime.api);
  return `${protocol}//${api === Api.PROD ? 'localhost' : '127.0.0.1'}${port && `:${port}`}`;
}

/** The persisted backend, or the default if the edition lacks it. `poolEndpoint` is set only for the simulator. */
export function environment(stored?: Api) {
  const api = stored && apis.includes(stored) ? stored : firstApi;
  const url = local(api);
  return { api, ...backends[api], ...(url && { url }), poolEndpoint: url };
}
