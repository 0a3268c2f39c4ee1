import type { View } from 'react-native';
import type { FocusOptions } from './focus';

type Layer = FocusOptions & { box: HTMLElement };

/** What is open, the newest last. */
const layers: Layer[] = [];
/** Where the focus was before it came to where it is. */
let left: Element | null = null;

function allows({ box, besideOnly }: Layer, target: Element) {
  if (box.contains(target)) return true;
  return (
    besideOnly && (!box.parentElement?.contains(target) || target.closest('[role=banner], [role=tablist]') !== null)
  );
}

/** Above all others lies the newest that covers everything; those that cover a screen stay closed beneath it. */
function refusing(target: Element) {
  const whole = layers.findLast(({ besideOnly }) => !besideOnly);
  return [whole, ...layers.filter(({ besideOnly }) => besideOnly)].find((layer) => layer && !allows(layer, target));
}
// The browser's own dialogs keep the focus by themselves.
const isElsewhere = (target: EventTarget | null): target is Element =>
  target instanceof Element && !target.closest('dialog');

const stops = 'a[href], button, input, textarea, select, [tabindex="0"]';

/** To the next place that is open to the keyboard, and round again. */
function step(back: boolean) {
  const open = [...document.querySelectorAll<HTMLElement>(stops)].filter(
    (stop) => stop.tabIndex >= 0 && !stop.matches(':disabled') && stop.checkVisibility() && !refusing(stop),
  );
  const from = document.activeElement ?? document.body;
  const isAfter = (stop: Element) => (from.compareDocumentPosition(stop) & Node.DOCUMENT_POSITION_FOLLOWING) > 0;
  const isBefore = (stop: Element) => (from.compareDocumentPosition(stop) & Node.DOCUMENT_POSITION_PRECEDING) > 0;
  const next = back ? (open.findLast(isBefore) ?? open.at(-1)) : (open.find(isAfter) ?? open[0]);
  next?.focus();
}

globalThis.document?.addEventListener('focusout', ({ target }) => {
  if (target instanceof Element) left = target;
});
globalThis.document?.addEventListener('focusin', ({ target }) => {
  if (isElsewhere(target)) refusing(target)?.box.focus({ preventScroll: true });
});
function press(event: KeyboardEvent) {
  const front = layers.findLast(({ besideOnly }) => !besideOnly) ?? layers.at(-1);
  if (!front || !isElsewhere(event.target) || event.defaultPrevented) return;
  if (event.key === 'Escape') front.onEscape();
  if (event.key !== 'Tab') return;
  event.preventDefault();
  step(event.shiftKey);
}
// On its way in: text fields let no key out again.
globalThis.document?.addEventListener('keydown', press, { capture: true });

// React Native's browser form lets the space bar press nothing but buttons.
globalThis.document?.addEventListener('keydown', (event) => {
  const { key, target, defaultPrevented } = event;
  const pressable = '[role=checkbox], [role=radio], [role=switch], [role=tab]';
  if (key !== ' ' || defaultPrevented || !(target instanceof HTMLElement) || !target.matches(pressable)) return;
  event.preventDefault();
  target.click();
});

/** Takes the focus, keeps it, and gives it back to where it was. */
export function holdFocus(view: View, options: FocusOptions) {
  const box = view as unknown as HTMLElement;
  const layer: Layer = { ...options, box };
  const active = document.activeElement;
  const before = box.contains(active) ? left : active;
  layers.push(layer);
  if (!active || !allows(layer, active)) box.focus({ preventScroll: true });
  return () => {
    layers.splice(layers.indexOf(layer), 1);
    const now = document.activeElement;
    const isLost = !now || now === document.body || box.contains(now);
    if (isLost && before instanceof HTMLElement) before.focus({ preventScroll: true });
  };
}
