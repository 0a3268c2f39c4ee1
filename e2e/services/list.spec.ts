import { expect, test } from '../fixtures';
import { errorResponse, snackbar } from '../helpers';

for (const [edition, path] of [
  ['varnik', '/locations/villa/services'],
  ['varnik', '/arc/membership/villa/status'],
  ['olsvane', '/services'],
] as const) {
  test(`the list shows a failure of ${path}, and leaves none for the dashboard`, async ({ app, backend, page }) => {
    await app.start({ edition });
    await backend.stub('GET', path, errorResponse(2056));
    await app.navigate('Services');
    await expect(snackbar(page)).toContainText('(2056)');
    const { homes, services } = await app.state();
    expect([homes.error, homes.arc.error, services.error]).toEqual([null, null, null]);
  });
}
