import { expect, test } from 'vitest';
import { isValidEUI, readTypedEUI, serialInCode } from './serialNumber';

test.each([
  ['$A:0015BC001A01B2C3|0015BC0000000002|', '0015BC001A01B2C3'],
  ['0015BC001A01B2C3FFFF', '0015BC001A01B2C3'],
  ['0015bc001a01b2c3', undefined],
  ['0015BC001A01B2C', undefined],
])('the serial number in the code %s is %s', (code, serial) => expect(serialInCode(code)).toBe(serial));

test.each([
  ['0015bc00-a01b2c3', true],
  ['0015 BC00 1A01 B2C3 ', true],
  ['0015BC001A01B2C', false],
  ['0015BC001A01B2CØ', false],
])('typing "%s" is accepted: %s', (text, valid) => expect(isValidEUI(readTypedEUI(text))).toBe(valid));
