import { EditionConfig } from '#/core/config';
import { secrets } from '#/platform/secrets';
import { type ApiResponse, exchange, succeeded } from './http';

/** Milliseconds after which a report is abandoned. */
const timeout = 5000;
const key = 'error_report_system_token';
const { bugReportSystem: service } = EditionConfig;

async function post<T>(path: string, body: unknown, deadline: number, token?: string): Promise<ApiResponse<T>> {
  const headers: Record<string, string> = token === undefined ? {} : { Authorization: `Bearer ${token}` };
  return exchange<T>(service.url, { method: 'POST', url: path, headers, body }, deadline - Date.now());
}

/** The error-report service's token, or "" if it cannot be obtained. */
async function getErrorReportSystemToken(renew: boolean, deadline: number): Promise<string> {
  try {
    const stored = renew ? null : secrets.get(key);
    if (stored) return stored;
    const response = await post<{ jwt: string }>('/auth/local', service.authentication, deadline);
    if (!succeeded(response) || typeof response.data?.jwt !== 'string') throw response.status;
    secrets.set(key, response.data.jwt);
    return response.data.jwt;
  } catch (reason) {
    console.warn('Error occurred during sending bug report:', typeof reason === 'number' ? reason : 'no answer');
    return '';
  }
}

/** Posts a record to a table of the error-report service. */
export async function sendErrorReport(table: 'errors' | 'uierrors' | 'internals', record: unknown) {
  const deadline = Date.now() + timeout;
  const send = async (token: string) => post(`/${table}`, record, deadline, token);
  let response = await send(await getErrorReportSystemToken(false, deadline));
  if (response.status === 401) response = await send(await getErrorReportSystemToken(true, deadline));
  if (!succeeded(response)) throw response;
}
