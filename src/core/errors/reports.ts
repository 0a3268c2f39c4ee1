import { isHttpResponse } from '#/core/api/http';
import { claimsOf } from '#/core/api/jwt';
import { sendErrorReport } from '#/core/api/reportClient';
import { currentTokens } from '#/core/api/tokens';
import type { Api } from '#/core/config/environment';
import { deviceFacts } from '#/platform/deviceFacts';
import { runtime } from '#/platform/runtime';
import { mask, maskUrl } from './mask';

/** The report fields that come from the store. */
type ReportContext = { reportingEnabled: boolean; api?: Api; userEmail?: string };
let context = (): ReportContext => ({ reportingEnabled: false });
export function onReport(read: typeof context) {
  context = read;
}

function commonFields() {
  const { api, userEmail } = context();
  return {
    application: deviceFacts.applicationName,
    version: deviceFacts.version,
    buildNumber: deviceFacts.buildNumber,
    occurTime: new Date(),
    api,
    userEmail: userEmail || undefined,
    platform: runtime.os,
    platformVersion: deviceFacts.systemVersion,
  };
}

function requestFields(reason: unknown) {
  if (!isHttpResponse(reason)) return { errorBody: JSON.stringify(mask(reason)) };
  const { config, data } = reason;
  const body = (typeof data === 'object' && data !== null ? mask(data, config.url) : {}) as Record<string, unknown>;
  return {
    url: maskUrl(config.url),
    method: config.method.toLowerCase(),
    statusCode: body.statusCode,
    errorName: body.error,
    errorMessage: body.message,
    isRetryRequest: config.isRetryRequest,
    errorBody: JSON.stringify(mask(reason, config.url)),
  };
}

function tokenFields() {
  const { access } = currentTokens();
  if (!access) return {};
  const { iat, exp, iss } = claimsOf(access);
  const time = (seconds?: number) => (seconds === undefined ? undefined : new Date(seconds * 1000));
  return {
    accessTokenIssuedTime: time(iat),
    accessTokenExpirationTime: time(exp),
    accessTokenPrincipalIdentifier: iss,
  };
}

async function send(table: 'errors' | 'uierrors', record: object) {
  try {
    await sendErrorReport(table, record);
  } catch (reason) {
    await sendErrorReport('internals', mask(reason, `/${table}`));
  }
}

/**
 * Reports an error if reporting is on. Builds the record now, as a sign-out may follow, and sends it in the background.
 */
export function reportError(reason: unknown) {
  if (!context().reportingEnabled) return;
  const record = { ...commonFields(), ...requestFields(reason), ...tokenFields() };
  send('errors', record).catch(() => console.warn('Error occurred during sending bug report: no answer'));
}

/** Reports a render error, even when reporting is off. */
export const createUIErrorReport = (error: unknown, componentStack: string) =>
  send('uierrors', { ...commonFields(), error: maskUrl(String(error)), componentStack });
