/*
 * Checks which texts `readGatewayLabel` takes for a label, and which codes it reads from them in
 * different orders.
 */
import { expect, test } from 'vitest';
import { readGatewayLabel } from './label';

const serial = '7KQ2M9XT4LB0RV5H';

test.each([
  [`[SN: ${serial}, Inst code: 1234ABCD, Model: G2]`, serial, 'ABCD'],
  [`[Model: G2,\nSN: ${serial} , Inst code: 1234ABCD]`, serial, 'ABCD'],
  [`[Inst code: A1, SN: ${serial}]`, serial, 'A1'],
  [`[SN: ${serial}]`, serial, ''],
  [`[SN: ${serial}XY, Inst code: 0001]`, `${serial}XY`, '0001'],
])('reads %j', (text, serialNumber, installationCode) => {
  expect(readGatewayLabel(text)).toEqual({ serialNumber, installationCode });
});

// In turn: no closing bracket, no opening one, no space after the key, 15 characters, small
// letters.
test.each([
  `[SN: ${serial}`,
  `SN: ${serial}]`,
  `[SN:${serial}]`,
  `[SN: ${serial.slice(1)}]`,
  `[SN: ${serial.toLowerCase()}]`,
])('refuses %j', (text) => expect(readGatewayLabel(text)).toBeUndefined());
