/** The SDK texts that the app overrides. */
export const bugReporterTexts = ['reportBug', 'reportFeedback', 'talkToUs'] as const;
type Invocation = 'shake' | 'none';

type Call = { call: string; args: readonly unknown[] };
const calls: Call[] = [];
const record =
  <Args extends unknown[]>(call: string) =>
  (...args: Args) => {
    calls.push({ call, args });
    // Cap the list: the app may run for weeks.
    if (calls.length > 100) calls.shift();
  };

/** Facade for a shake-to-report SDK. None is integrated yet, so calls are only recorded, for tests. */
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
