/** The texts of the kit that the app words itself. */
export const bugReporterTexts = ['reportBug', 'reportFeedback', 'talkToUs'] as const;
type Invocation = 'shake' | 'none';

type Call = { call: string; args: readonly unknown[] };
const calls: Call[] = [];
const record =
  <Args extends unknown[]>(call: string) =>
  (...args: Args) => {
    calls.push({ call, args });
    // Only the latest: the app may run for weeks.
    if (calls.length > 100) calls.shift();
  };

/**
 * The kit with which users report faults by shaking the phone. None is chosen yet: what the app tells it is recorded,
 * for tests and for the day when a kit takes this place.
 */
export const bugReporter = {
  calls: calls as readonly Call[],
  start: (_token: string, invocation: Invocation) => record<[Invocation]>('start')(invocation),
  setInvocation: record<[Invocation]>('setInvocation'),
  setSessionProfiler: record<[boolean]>('setSessionProfiler'),
  setAttribute: record<[name: string, value: string]>('setAttribute'),
  identify: record<[email: string, name: string]>('identify'),
  logOut: record<[]>('logOut'),
  navigated: record<[route: string]>('navigated'),
  setLanguage: record<[language: string]>('setLanguage'),
  setText: record<[key: (typeof bugReporterTexts)[number], text: string]>('setText'),
};
