// The tour's checks of a rendered page.
import type { Page } from '@playwright/test';
import axe from 'axe-core';
import { textFaults } from './texts';

/** Runs in the page. */
function inspect() {
  const shown = [...document.body.querySelectorAll<HTMLElement>(':not(script, style, noscript)')].filter((element) =>
    element.checkVisibility({ opacityProperty: true, visibilityProperty: true }),
  );
  const ownText = (element: Element) =>
    [...element.childNodes].map((node) => (node.nodeType === Node.TEXT_NODE ? node.textContent : '')).join('');
  const describe = (element: HTMLElement) =>
    element.dataset.testid ??
    element.ariaLabel ??
    (element.textContent?.slice(0, 60) || element.outerHTML.slice(0, 120));
  const isControl = (element: Element) => element.matches('button, input, textarea, [tabindex="0"]');
  const scrollsSideways = (element: Element | null): boolean =>
    element !== null &&
    (/auto|scroll/.test(getComputedStyle(element).overflowX) || scrollsSideways(element.parentElement));

  // An ellipsized run of text is as wide as the block that clips it.
  const blockOf = (element: Element): Element =>
    element.tagName === 'SPAN' && getComputedStyle(element).display === 'inline'
      ? blockOf(element.parentElement!)
      : element;

  const texts = shown.flatMap((element) => [
    ownText(element),
    element.ariaLabel,
    element.getAttribute('placeholder'),
    (element as HTMLInputElement).value,
  ]);
  const tooWide = shown.filter((element) => {
    if (!ownText(element).trim() && !isControl(element) && element.tagName !== 'IMG') return false;
    const { left, right, width } = blockOf(element).getBoundingClientRect();
    const sticksOut = width > 0 && (left < -1 || right > innerWidth + 1);
    return sticksOut && !scrollsSideways(element.parentElement) && !element.closest('[aria-hidden=true], [inert]');
  });
  // axe skips a pressable without a role, and accepts an icon font's glyph as a name.
  const labelled = '[aria-label], [aria-labelledby]';
  const nameless = shown.filter(
    (element) =>
      element.matches('button, [role=button], [tabindex="0"]:not([role], input, textarea)') &&
      !element.closest('[aria-hidden=true], [inert]') &&
      !element.matches(labelled) &&
      !element.querySelector(labelled) &&
      /^[\s\p{Private_Use}]*$/u.test(element.textContent ?? ''),
  );
  return {
    texts: texts.filter((text): text is string => typeof text === 'string' && text.trim() !== ''),
    faults: [
      ...(document.querySelector('[data-testid=ErrorScreen]') ? ['the error screen is shown'] : []),
      ...tooWide.map((element) => `wider than the window: ${describe(element)}`),
      ...nameless.map((element) => `no accessible name: ${describe(element)}`),
    ],
  };
}

const nameRules = [
  'aria-command-name',
  'aria-input-field-name',
  'aria-tab-name',
  'aria-toggle-field-name',
  'button-name',
  'label',
  'link-name',
];

async function axeFaults(page: Page) {
  if (!(await page.evaluate(() => 'axe' in globalThis))) await page.evaluate(axe.source);
  return page.evaluate(async (runOnly) => {
    const { run } = (globalThis as unknown as { axe: typeof axe }).axe;
    const { violations } = await run(document.body, { runOnly, resultTypes: ['violations'], selectors: false });
    return violations.flatMap(({ id, nodes }) => nodes.map(({ html }) => `no accessible name (${id}): ${html}`));
  }, nameRules);
}

export async function pageFaults(page: Page) {
  const { texts, faults } = await page.evaluate(inspect);
  return [...faults, ...textFaults(texts), ...(await axeFaults(page))];
}
