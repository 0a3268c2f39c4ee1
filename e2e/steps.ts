// Steps that both a feature's tests and the roads take.
import type { Page } from '@playwright/test';
import { type App, expect } from './fixtures';
import { byId, field, press } from './helpers';

export const newCustomer = { email: 'kari@example.com', password: 'Secret-123' };
export const gatewayLabel = '[SN: 7KQ2M9XT4LB0RV5H, Inst code: 1234AB12]';

export async function fillDetails(page: Page, app: App, address = newCustomer.email) {
  await page.getByTestId('EmailField').fill(address);
  await page.getByTestId('FirstNameField').fill(' Kari ');
  await page.getByTestId('LastNameField').fill('Hansen');
  await page.getByTestId('PhoneField').fill('+912 34 567');
  await app.settle();
}

export async function fillPassword(page: Page) {
  await page.getByTestId('PasswordField').fill(newCustomer.password);
  await page.getByTestId('ConfirmPasswordField').fill(newCustomer.password);
  await byId(page, 'TermsOfUseCheckbox').click();
  await byId(page, 'PrivacyPolicyCheckbox').click();
}

export async function fillHolder(page: Page, email = 'new@example.com') {
  await field(page, /first name/i).fill(' Kari ');
  await field(page, /last name/i).fill('Nordmann');
  await field(page, /e-?mail/i).fill(email);
  await field(page, /phone/i).fill('400 00-001');
}

/** Shows the code to the camera several times in a row, as a real one reports it. */
export async function scan(page: Page, code: string) {
  await expect(page.getByPlaceholder('Code, then Enter')).toBeVisible();
  await page.evaluate((text) => [1, 2, 3].map(() => phone.scan(text)), code);
}

/** From the installation's map to the scan of the gateway's label. */
export async function installHome(page: Page, app: App) {
  await expect(page.getByTestId('MapAddress')).toContainText('Oslo');
  await press(page, 'Next Step');
  await field(page, 'Location name').fill('Hut');
  await press(page, 'Next');
  await expect.poll(app.route).toBe('GatewayInstructions');
  await press(page, 'Next');
  await scan(page, gatewayLabel);
}

export async function addContact(page: Page, firstName: string, phone: string) {
  await byId(page, 'AddEmergencyContactButton').click();
  await byId(page, 'FirstNameField').fill(firstName);
  await byId(page, 'LastNameField').fill('Berg');
  await byId(page, 'PhoneField').fill(phone);
  await byId(page, 'SubmitButton').click();
}
