// Opens every route in two configurations. With TOUR_OUTPUT set, also saves screenshots there.
import type { Page } from '@playwright/test';
import { looks } from '#/core/config/looks';
import type { Session } from '#/testing/tour';
import type { StartOptions } from '../app';
import { expect, test } from '../fixtures';
import { browserDriver } from './browserDriver';
import { batches, selected, stopsOf, tourFiles } from './stops';
import { visit } from './visit';

const stops = tourFiles().flatMap((file) => stopsOf(file, require(file)));

const longestFirst = ['de', 'fr', 'es', 'sv', 'nb', 'da', 'en'] as const;

function inLongestLanguage(session: Session): StartOptions {
  // The default edition does not offer German, but its screens are those of the editions that do.
  if (!session.edition)
    return { ...session, language: 'de', settings: { languages: ['en', 'de'], ...session.settings } };
  const offered: readonly string[] = looks[session.edition].languages;
  return { ...session, language: longestFirst.find((language) => offered.includes(language)) };
}

const phones = [
  {
    width: 320,
    height: 640,
    configure: (session: Session) => ({ ...inLongestLanguage(session), os: 'android' as const }),
  },
  { width: 390, height: 844, configure: (session: Session) => ({ ...session, os: 'ios' as const }) },
];

/** Saves the screen, and its end too if it scrolls. */
async function saveScreenshots(page: Page, name: string) {
  await page.screenshot({ path: `${name}.png` });
  const scrolled = await page.evaluate(() => {
    const list = [...document.querySelectorAll('div')].findLast(
      (div) => div.scrollHeight > div.clientHeight + 40 && /auto|scroll/.test(getComputedStyle(div).overflowY),
    );
    // react-native-web replaces the element's `scrollTo` with its own.
    if (list) list.scrollTop = list.scrollHeight;
    return list !== undefined;
  });
  if (scrolled) await page.screenshot({ path: `${name}.scrolled.png` });
}

for (const batch of batches(selected(stops), 15)) {
  for (const { width, height, configure } of phones) {
    test(`tour of ${batch.title} at ${width}`, async ({ page, app, backend }) => {
      test.setTimeout(60_000 + batch.stops.length * 15_000);
      await page.setViewportSize({ width, height });
      await page.emulateMedia({ reducedMotion: 'reduce' });
      const driver = browserDriver({ page, app, backend }, configure);
      const output = process.env.TOUR_OUTPUT;
      const faults = await visit(driver, batch.stops, async ({ feature, id }) => {
        if (output) await saveScreenshots(page, `${output}/${feature}/${id}@${width}`);
      });
      expect(faults.length, `\n${faults.join('\n')}\n`).toBe(0);
    });
  }
}
