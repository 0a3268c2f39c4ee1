import { expect, test } from '../fixtures';

for (const session of [
  { os: 'ios', as: 'keyholder' },
  { os: 'android', as: 'user', edition: 'zibb' },
  { os: 'android', as: 'resident', edition: 'olsvane' },
] as const) {
  test(`a tab looks the same after a visit to the others: ${Object.values(session).join(', ')}`, async ({
    app,
    page,
  }) => {
    await app.start(session);
    const bottomTabs = page.getByTestId(/^Route-/);
    const topTabs = page.getByRole('tab').and(page.locator(':not([data-testid])'));
    const seen: Record<string, string> = {};
    /** Compares the header, the content and the action button, as a screen reader finds them. */
    async function look() {
      await app.settle();
      const route = (await app.route())!;
      seen[route] ??= await page.locator('body').ariaSnapshot();
      await expect.poll(() => page.locator('body').ariaSnapshot(), route).toBe(seen[route]);
    }
    for (const _round of ['first visits', 'returns']) {
      for (const tab of await bottomTabs.all()) {
        await tab.click();
        await look();
        for (const top of await topTabs.all()) {
          if (await top.isEnabled()) await top.click();
          await look();
        }
      }
    }
    expect(Object.keys(seen).length).toBeGreaterThan(2);
  });
}
