import type { DeviceFacts } from './deviceFacts';
import { facts } from './phone.web';
import { runtime } from './runtime.web';

export const deviceFacts: DeviceFacts = {
  // page.html sets the title to the edition's name before the app loads.
  applicationName: globalThis.document?.title ?? '',
  version: facts.version,
  buildNumber: facts.buildNumber,
  versionName: runtime.os === 'ios' ? facts.versionName : undefined,
  systemVersion: facts.systemVersion,
  isEmulator: async () => facts.emulator,
  uniqueId: async () => facts.uniqueId,
};
