import { inspect } from 'node:util';
import { expect, test } from 'vitest';
import { mask } from './mask';

const error = Object.assign(new Error('GET /a?pin=1'), { stack: 'x', request: { pin: '1', of: {} } });
error.request.of = error;

const hidden = '[REDACTED]';
test.each<[what: string, value: unknown, masked: unknown, url?: string]>([
  [
    'a request and its response, at every depth',
    {
      headers: { Authorization: 'Bearer x', companyId: 'c' },
      body: { grant_type: 'refresh_token', refresh_token: 'r', client_secret: 's' },
      data: { access_token: 'a', tokenData: { accessToken: 'b' }, SERIAL: { password: 'p' } },
    },
    {
      headers: { Authorization: hidden, companyId: 'c' },
      body: { grant_type: 'refresh_token', refresh_token: hidden, client_secret: hidden },
      data: { access_token: hidden, tokenData: { accessToken: hidden }, SERIAL: { password: hidden } },
    },
  ],
  [
    'a Wi-Fi password, and no name that only resembles one',
    { feature: 'wlan', params: { ssid: 'Home', password: 'p' }, remainingPinAttempts: 2, pin: '' },
    { feature: 'wlan', params: { ssid: 'Home', password: hidden }, remainingPinAttempts: 2, pin: '' },
  ],
  [
    'the codes of the alarm centre',
    [
      { codeWord: 'w', doorCode: 1234 },
      { emsToken: 't', verificationCode: 'v', installationCode: 'i' },
    ],
    [
      { codeWord: hidden, doorCode: hidden },
      { emsToken: hidden, verificationCode: hidden, installationCode: hidden },
    ],
  ],
  ["a door's code", { type: 'pin', value: '9876' }, { type: 'pin', value: hidden }, '/devices/d1/access'],
  ["a device's state", { value: 21.5 }, { value: 21.5 }, '/devices/d1/access-log'],
  ['JSON within a string', { message: '{"pin":"1234","code":7}' }, { message: `{"pin":"${hidden}","code":7}` }],
  [
    'a URL within a string',
    { path: 'GET /arc/membership/L?password=a b%26c&page=2' },
    { path: 'GET /arc/membership/L?password=REDACTED&page=2' },
  ],
  [
    'a circular error',
    error,
    { request: { pin: hidden, of: '[CIRCULAR]' }, name: 'Error', message: 'GET /a?pin=REDACTED', stack: 'x' },
  ],
  [
    'headers as they were received',
    new Headers({ authorization: 'x', date: 'd' }),
    { authorization: hidden, date: 'd' },
  ],
])('masks %s', (_, value, masked, url) => {
  const before = inspect(value, { depth: null });
  expect(mask(value, url)).toEqual(masked);
  expect(inspect(value, { depth: null })).toBe(before);
});
