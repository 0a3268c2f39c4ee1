import { focusedKeys, navigator } from '#/core/navigation';
import { currentHomeId, onStateChange } from '#/core/store/rootState';

/**
 * What a question is about. An answer counts only while that is still there: the screen and the selected home, the
 * screen alone, or the session alone.
 */
export type Subject = 'home' | 'screen' | 'session';

/** Calls `onGone` once the subject is gone. `check` does so at once, `release` stops following. */
export function followSubject(onGone: () => void, subject: Subject = 'home') {
  const keys = focusedKeys();
  const kept = subject === 'session' ? keys[0] : keys.at(-1);
  const home = currentHomeId();

  function check() {
    const isOpen = kept === undefined || focusedKeys().includes(kept);
    if (isOpen && (subject !== 'home' || currentHomeId() === home)) return;
    release();
    onGone();
  }
  const subscriptions = [navigator.addListener('state', check), onStateChange(check)];
  function release() {
    for (const unsubscribe of subscriptions) unsubscribe();
  }
  return { check, release };
}

/**
 * Resolves with the answer to `ask`, or with undefined as soon as the subject is gone. The signal then closes the
 * question, where the phone can do that.
 */
export function whileCurrent<Answer>(ask: (signal: AbortSignal) => Promise<Answer>, subject?: Subject) {
  return new Promise<Answer | undefined>((resolve, reject) => {
    const closing = new AbortController();
    const { check, release } = followSubject(() => {
      resolve(undefined);
      closing.abort();
    }, subject);
    ask(closing.signal)
      .then((answer) => {
        check();
        resolve(answer);
      }, reject)
      .finally(release);
  });
}
