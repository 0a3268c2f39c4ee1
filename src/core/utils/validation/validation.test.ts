import { expect, test } from 'vitest';
import { nameRule, object, passwordValidation, string } from '.';

const name = (first: string) => string().noEmoji(first).noEmoji('emoji');
const form = object({
  email: string().email('email'),
  name: name('replaced'),
  phone: string().phone('country', 'phone'),
  password: passwordValidation.notRequired(),
});
const errorsOf = (values: object) =>
  form.validate(values).then(
    () => undefined,
    ({ errors }) => errors.join(),
  );

test.each([
  [{}, undefined],
  [{ email: '', name: '', phone: '', country: '' }, undefined],

  [{ email: "ola.o'hara+home@post.example.no" }, undefined],
  [{ email: 'ola@blåbær.museum' }, undefined],
  [{ email: 'ola@example.COM' }, undefined],
  [{ email: 'ola@example.nosuchdomain' }, 'email'],
  [{ email: 'ola@no' }, 'email'],
  [{ email: 'ola@home@example.no' }, 'email'],
  [{ email: 'ola..nordmann@example.no' }, 'email'],
  [{ email: 'ola nordmann@example.no' }, 'email'],
  [{ email: 'ola@example..no' }, 'email'],
  [{ email: 'example.no' }, 'email'],

  [{ name: 'Room #2, 1st floor * Åse' }, undefined],
  [{ name: 'Kitchen 🍳' }, 'emoji'],
  [{ name: '🇳🇴' }, 'emoji'],
  [{ name: 'Floor 1️⃣' }, 'emoji'],

  [{ phone: '91234567', country: 'NO' }, undefined],
  [{ phone: '07911123456', country: 'GB' }, undefined],
  [{ phone: '4791234567', country: 'NO' }, 'phone'],
  [{ phone: '004791234567', country: 'NO' }, 'phone'],
  [{ phone: '9123456', country: 'NO' }, 'phone'],
  [{ phone: '01234567', country: 'NO' }, 'phone'],
  [{ phone: '+4791234567', country: 'SE' }, 'phone'],
  [{ phone: '91234567', country: '' }, 'phone'],
  [{ phone: '91234567', country: 'ZZ' }, 'phone'],

  [{ password: 'Demo-123' }, undefined],
  [{ password: 'Demo-12' }, 'validations.invalidFormat'],
  [{ password: 'demo-1234' }, 'validations.invalidFormat'],
  [{ password: 'DEMO-1234' }, 'validations.invalidFormat'],
  [{ password: 'Demo-demo' }, 'validations.invalidFormat'],
  [{ password: 'åDEMO-123' }, 'validations.invalidFormat'],
  [{ password: 'Demo\n1234' }, 'validations.invalidFormat'],
])('%j', async (values, message) => {
  expect(await errorsOf(values)).toBe(message);
});

test.each([
  ['   ', 'validations.required'],
  ['Åse 🍳', 'validations.invalidSymbol'],
  [' Åse ', undefined],
])('the name %j: %s', async (name, message) => {
  const failure = await nameRule.validate(name).then(
    () => undefined,
    (reason) => reason.message,
  );
  expect(failure).toBe(message);
});
