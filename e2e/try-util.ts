import type { Page } from '@playwright/test';
/** What stands between a person and the alarm button. */
export const probe = (page: Page) =>
  page
    .evaluate(() => {
      const g = globalThis as any;
      const route = g.testHandle?.navigator?.isReady?.() ? g.testHandle.navigator.getCurrentRoute()?.name : '-';
      const visible = (el: Element) => {
        const r = el.getBoundingClientRect();
        return (
          r.width > 0 &&
          r.height > 0 &&
          (el as any).checkVisibility({ opacityProperty: true, visibilityProperty: true })
        );
      };
      const texts = (sel: string) =>
        [...document.querySelectorAll(sel)]
          .filter(visible)
          .map((e) => (e.getAttribute('aria-label') || e.textContent || '').slice(0, 60));
      const button = [...document.querySelectorAll('[data-testid=AlarmActionButton]')].filter(visible)[0];
      let free = 'none';
      if (button) {
        const r = button.getBoundingClientRect();
        const hit = document.elementFromPoint(r.x + r.width / 2, r.y + r.height / 2);
        free = button.contains(hit)
          ? button.getAttribute('aria-disabled') === 'true'
            ? 'DISABLED'
            : 'FREE'
          : `COVERED by ${(hit as any)?.closest('[role],[data-testid]')?.getAttribute('data-testid') ?? (hit as any)?.closest('[role]')?.getAttribute('role')}`;
      }
      const splash = document.querySelector('#start');
      return `${route} | splash ${!!splash && visible(splash)} | alarm ${texts('[data-testid=AlarmState]')} ${free} | dialogs ${JSON.stringify(texts('[role=dialog],[role=alertdialog]'))} | alerts ${JSON.stringify(texts('[role=alert]'))} | signin ${texts('[data-testid=SignInButton]').length}`;
    })
    .catch((e) => `(${String(e).slice(0, 60)})`);

export async function timeline(page: Page, ms: number, until?: (s: string) => boolean) {
  const lines: string[] = [];
  const begun = Date.now();
  while (Date.now() - begun < ms) {
    const s = await probe(page);
    if (!lines.at(-1)?.endsWith(s)) lines.push(`${String(Date.now() - begun).padStart(6)} ${s}`);
    if (until?.(s)) break;
    await page.waitForTimeout(100);
  }
  return lines.join('\n');
}
export const free = (s: string) => s.includes(' FREE ');
