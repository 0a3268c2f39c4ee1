import type { View } from 'react-native';
import type { FocusOptions } from './focus';

type Layer = FocusOptions & { box: HTMLElement };

/** Open layers, newest last. */
const layers: Layer[] = [];
/** The previously focused element. */
let previouslyFocused: Element | null = null;

function allows({ box, besideOnly }: Layer, target: Element) {
  if (box.contains(target)) return true;
  return (
    besideOnly && (!box.parentElement?.contains(target) || target.closest('[role=banner], [role=tablist]') !== null)
  );
}

/** Whether another layer of the same screen lies above. Both blocking would pass the focus to and fro for ever. */
const isCovered = ({ box }: Layer) =>
  layers.some(
    (other) =>
      other.box.parentElement === box.parentElement &&
      (box.compareDocumentPosition(other.box) & Node.DOCUMENT_POSITION_FOLLOWING) > 0,
  );

/** The layer that blocks `target`, if any: the newest full-screen layer, or the top one of those that cover a screen. */
function blockingLayer(target: Element) {
  const whole = layers.findLast(({ besideOnly }) => !besideOnly);
  const inScreen = layers.filter((layer) => layer.besideOnly && !isCovered(layer));
  return [whole, ...inScreen].find((layer) => layer && !allows(layer, target));
}
// A native <dialog> traps focus itself.
const isElsewhere = (target: EventTarget | null): target is Element =>
  target instanceof Element && !target.closest('dialog');

const stops = 'a[href], button, input, textarea, select, [tabindex="0"]';

/** Moves focus to the next tab stop that no layer blocks, wrapping around. */
function step(back: boolean) {
  const open = [...document.querySelectorAll<HTMLElement>(stops)].filter(
    (stop) => stop.tabIndex >= 0 && !stop.matches(':disabled') && stop.checkVisibility() && !blockingLayer(stop),
  );
  const from = document.activeElement ?? document.body;
  const isAfter = (stop: Element) => (from.compareDocumentPosition(stop) & Node.DOCUMENT_POSITION_FOLLOWING) > 0;
  const isBefore = (stop: Element) => (from.compareDocumentPosition(stop) & Node.DOCUMENT_POSITION_PRECEDING) > 0;
  const next = back ? (open.findLast(isBefore) ?? open.at(-1)) : (open.find(isAfter) ?? open[0]);
  next?.focus();
}

globalThis.document?.addEventListener('focusout', ({ target }) => {
  if (target instanceof Element) previouslyFocused = target;
});
globalThis.document?.addEventListener('focusin', ({ target }) => {
  if (isElsewhere(target)) blockingLayer(target)?.box.focus({ preventScroll: true });
});
function onKeyDown(event: KeyboardEvent) {
  const topmost = layers.findLast(({ besideOnly }) => !besideOnly) ?? layers.at(-1);
  if (!topmost || !isElsewhere(event.target) || event.defaultPrevented) return;
  if (event.key === 'Escape') topmost.onEscape();
  if (event.key !== 'Tab') return;
  event.preventDefault();
  step(event.shiftKey);
}
// Capture phase: text inputs stop the propagation of key events.
globalThis.document?.addEventListener('keydown', onKeyDown, { capture: true });

// react-native-web activates only buttons with the space bar.
globalThis.document?.addEventListener('keydown', (event) => {
  const { key, target, defaultPrevented } = event;
  const pressable = '[role=checkbox], [role=radio], [role=switch], [role=tab]';
  if (key !== ' ' || defaultPrevented || !(target instanceof HTMLElement) || !target.matches(pressable)) return;
  event.preventDefault();
  target.click();
});

/** Moves focus into a layer and traps it. The returned function restores the previous focus. */
export function holdFocus(view: View, _content: View, options: FocusOptions) {
  const box = view as unknown as HTMLElement;
  const layer: Layer = { ...options, box };
  const active = document.activeElement;
  const before = box.contains(active) ? previouslyFocused : active;
  layers.push(layer);
  if (!active || !allows(layer, active)) box.focus({ preventScroll: true });
  return () => {
    layers.splice(layers.indexOf(layer), 1);
    const now = document.activeElement;
    const isLost = !now || now === document.body || box.contains(now);
    if (isLost && before instanceof HTMLElement) before.focus({ preventScroll: true });
  };
}
