/*
 * Checks when questions and the PIN prompt give up because the home, screen or session they
 * concern has changed. `showScreen` installs a fake navigator and store that read the same mutable
 * `shown` object, while the mocked system alert records each alert so that a test can press its
 * buttons. Changing the state and notifying the listeners are separate steps, so a test can also
 * cover a change that nobody has announced yet.
 */
import { expect, test, vi } from 'vitest';
import { navigator } from '#/core/navigation';
import { provideStore, type RootState } from '../store/rootState';
import { confirm, PinInputService } from './dialogs';
import type { Subject } from './subject';

/**
 * `vi.mock` is moved above the imports, so the array its factory uses has to be hoisted too. It is
 * never emptied: tests look at the last entry or compare lengths.
 */
const alerts = vi.hoisted((): { signal: AbortSignal; press: (index: number) => void }[] => []);
vi.mock('#/platform/alert', () => ({
  systemAlert: ({ signal }: { signal: AbortSignal }) => new Promise((press) => alerts.push({ signal, press })),
}));

/** A phone that shows one screen of a home. `change` switches to another home, screen or session. */
function showScreen() {
  const shown = { home: 'villa', screen: 'UsersList-1', session: 'SignedIn-1' };
  const listeners = new Set<() => void>();
  const listen = (listener: () => void) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  };
  const getRootState = () => ({
    routes: [{ key: shown.session, state: { index: 0, routes: [{ key: shown.screen }, { key: 'Other-1' }] } }],
  });
  // The navigator and the store share one set of listeners, so a single `notify` reaches
  // subscribers of both.
  navigator.current = { getRootState, addListener: (_: string, listener: () => void) => listen(listener) } as never;
  provideStore({
    getState: () => ({ homes: { selectedRootId: shown.home } }) as unknown as RootState,
    subscribe: listen,
  });
  function change(what: keyof typeof shown) {
    shown[what] = 'another';
    // Ending a session replaces its screen as well, so questions about a screen must also notice
    // it.
    if (what === 'session') shown.screen = 'Login-1';
  }
  return { change, notify: () => [...listeners].map((listener) => listener()) };
}

const yes = 0;

// The columns are the changed thing, the rows the subject. A question about the screen survives a
// change of home, while one about the home survives none of the three.
test.each<[Subject, (boolean | undefined)[]]>([
  ['home', [undefined, undefined, undefined]],
  ['screen', [true, undefined, undefined]],
  ['session', [true, true, undefined]],
])('a "yes" about the %s, after a change of home, screen and session: %j', async (subject, expected) => {
  for (const [index, what] of (['home', 'screen', 'session'] as const).entries()) {
    for (const noticed of [true, false]) {
      const { change, notify } = showScreen();
      const answer = confirm('Sure?', undefined, subject);
      change(what);
      if (noticed) notify();
      const { press, signal } = alerts.at(-1)!;
      // Only an announced change aborts the open alert. An unannounced one leaves it open, yet the
      // "yes" pressed below must still resolve with undefined.
      expect(signal.aborted).toBe(noticed && expected[index] === undefined);
      press(yes);
      expect(await answer).toBe(expected[index]);
    }
  }
});

test('a double tap asks once', async () => {
  showScreen();
  const asked = alerts.length;
  const answers = [confirm('Sure?'), confirm('Sure?')];
  expect(alerts).toHaveLength(asked + 1);
  alerts.at(-1)!.press(yes);
  expect(await Promise.all(answers)).toEqual([true, undefined]);
  // Asking again works because the first answer released the question. This one stays unanswered,
  // so the same title and message would not open another alert later in this file.
  confirm('Sure?');
  expect(alerts).toHaveLength(asked + 2);
});

test('a prompt closes with its subject, and one that was closed before leaves the next one open', () => {
  const dialog = { show: vi.fn(), hide: vi.fn(), setOptions: vi.fn(), isVisible: true };
  PinInputService.setPinInputRef(dialog);
  const { change, notify } = showScreen();
  PinInputService.show({});
  change('home');
  PinInputService.show({});
  // The second prompt was opened in the new home, so this late notice concerns only the first one,
  // whose subscription `show` has already released.
  notify();
  expect(dialog.hide).not.toHaveBeenCalled();
  change('screen');
  notify();
  notify();
  expect(dialog.hide).toHaveBeenCalledTimes(1);
});
