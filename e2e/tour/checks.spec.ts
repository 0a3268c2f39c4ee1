// Each check of the tour must be able to fail.
import { expect, test } from '../fixtures';
import { browserDriver } from './browserDriver';
import { stopsOf } from './stops';
import { visit } from './visit';

const glyph = '\u{f0156}';
const wide = 'width: 500px; flex-shrink: 0';
const samples: [html: string, fault: string | null][] = [
  ['<p>screens.settings.nothing</p>', 'raw text key'],
  ['<button>ERRORS.NOTHING</button>', 'raw text key'],
  ['<p>Hello %{name}</p>', 'unfilled placeholder'],
  ['<p>[default]kitchen</p>', 'untranslated room name'],
  ['<button aria-label="Open undefined">Open</button>', 'broken value'],
  ['<input aria-label="Level" value="NaN%">', 'broken value'],
  ['<p>Since Invalid Date</p>', 'broken value'],
  ['<p>+47 null</p>', 'broken value'],
  [`<p style="${wide}">Wide</p>`, 'wider than the window'],
  ['<input>', 'no accessible name (label)'],
  ['<div role="switch" aria-checked="true" style="height: 9px"></div>', 'no accessible name (aria-toggle-field-name)'],
  [`<div tabindex="0">${glyph}</div>`, 'no accessible name'],
  [`<img hidden src="data:," onerror="throw new Error('boom')">`, 'page error: boom'],
  [`<img hidden src="data:," onerror="console.error('boom')">`, 'console error: boom'],
  [`<img hidden src="data:," onerror="fetch('/nothing')">`, 'not served: GET /nothing'],
  ['<p>Manage your devices. Write to help@services.example</p>', null],
  ['<p hidden>undefined</p>', null],
  [`<div style="overflow-x: auto"><p style="${wide}">Wide</p></div>`, null],
  [`<div style="overflow: hidden; white-space: nowrap"><span>${'Ellipsized '.repeat(20)}</span></div>`, null],
  [`<button aria-label="Close">${glyph}</button>`, null],
];

test('the tour reports each kind of fault, and nothing on a sound page', async ({ page, app, backend }) => {
  const driver = browserDriver({ page, app, backend });
  await driver.start({ as: null });
  for (const [html, fault] of samples) {
    await page.evaluate((content) => {
      document.getElementById('sample')?.remove();
      document.body.insertAdjacentHTML('beforeend', `<div id="sample">${content}</div>`);
    }, html);
    await driver.settle();
    expect.soft(await driver.faults(), html).toEqual(fault ? [expect.stringContaining(fault)] : []);
  }
  await page.evaluate(() => document.body.replaceChildren());
  expect(await driver.faults()).toEqual(['the screen is blank']);
});

test('a screen that fails to load shows the error screen; the tour reports it and goes on', async ({
  page,
  app,
  backend,
}) => {
  await page.route('**/QuickActions-*.js', (route) => route.abort());
  const tour = { QuickActions: {}, Nowhere: {}, Dashboard: { steps: [{ press: { label: 'Settings' } }] } };
  const faults = await visit(browserDriver({ page, app, backend }), stopsOf('src/sample/tour.ts', { tour }));
  expect(faults).toContain('QuickActions: the error screen is shown');
  expect(faults.filter((fault) => !fault.startsWith('QuickActions'))).toEqual([
    'Nowhere: not reached: the focused route is Dashboard',
  ]);
  expect(await app.route()).toBe('Settings');
});
