import { EditionConfig } from '#/core/config';
import { secrets } from '#/platform/secrets';
import { type ApiResponse, exchange, succeeded } from './http';

/** A report that has not gone out by then is given up. */
const limit = 5000;
const key = 'error_report_system_token';
const { bugReportSystem: service } = EditionConfig;

async function post<T>(path: string, body: unknown, until: number, token?: string): Promise<ApiResponse<T>> {
  const headers: Record<string, string> = token === undefined ? {} : { Authorization: `Bearer ${token}` };
  return exchange<T>(service.url, { method: 'POST', url: path, headers, body }, until - Date.now());
}

/** The token of the error-report service, or "" when none can be had. */
async function getErrorReportSystemToken(renew: boolean, until: number): Promise<string> {
  try {
    const stored = renew ? null : secrets.get(key);
    if (stored) return stored;
    const answer = await post<{ jwt: string }>('/auth/local', service.authentication, until);
    if (!succeeded(answer)) throw answer.status;
    secrets.set(key, answer.data.jwt);
    return answer.data.jwt;
  } catch (reason) {
    console.warn('Error occurred during sending bug report:', typeof reason === 'number' ? reason : 'no answer');
    return '';
  }
}

/** Puts a record into a table of the error-report service. */
export async function sendErrorReport(table: 'errors' | 'uierrors' | 'internals', record: unknown) {
  const until = Date.now() + limit;
  const send = async (token: string) => post(`/${table}`, record, until, token);
  let answer = await send(await getErrorReportSystemToken(false, until));
  if (answer.status === 401) answer = await send(await getErrorReportSystemToken(true, until));
  if (!succeeded(answer)) throw answer;
}
