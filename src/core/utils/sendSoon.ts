import { appState } from '#/platform/appState';

/**
 * `setTimeout` for a command that the user has given. Phones stop timers in the background, and would run it hours later.
 * So the command is sent as soon as the app goes there. Returns the function that cancels it.
 */
export function sendSoon(send: () => void, delay: number) {
  const timer = setTimeout(run, delay);
  const unsubscribe = appState.onChange((status) => status === 'background' && run());
  function cancel() {
    clearTimeout(timer);
    unsubscribe();
  }
  function run() {
    cancel();
    send();
  }
  return cancel;
}
