import { expect, test } from 'vitest';
import { formValues, saveRequest } from './form';

const typed = { country: 'NO', organizationNumber: '111222333', name: 'Quay', email: 'quay@example.com' } as const;
const phone = { phone: '40000004', phoneCountryCode: 'NO' };

test.each([
  { values: typed, stored: undefined, sent: ['CREATE', { ...typed, partnerCode: 7 }] },
  {
    values: { ...typed, ...phone },
    stored: { form: 'AS' },
    sent: ['CREATE', { ...typed, ...phone, form: 'AS', partnerCode: 7 }],
  },
  { values: { ...typed, ...phone }, stored: { id: 'o', ...typed }, sent: ['UPDATE', phone] },
  { values: { ...typed, ...phone }, stored: { id: 'o', ...phone }, sent: ['UPDATE', { email: typed.email }] },
  { values: typed, stored: { id: 'o', ...typed }, sent: undefined },
])('Next with the stored organisation $stored sends $sent', ({ values, stored, sent }) => {
  const request = saveRequest(formValues('NO', values), stored, 7);
  expect(request && [/\/([A-Z]+)_/.exec(request.type)?.[1], request.payload]).toEqual(sent);
});
