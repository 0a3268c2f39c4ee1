import type { grovant as english } from '../../en/devices/grovant';
import type { Some } from '../../types';

export const grovant: Some<typeof english> = {
  grovantDoorLock: {
    displayName: 'GrovantCode V2',
    installationGuide: {
      paragraph4: 'Har du stadig problemer, venligst kontakt %{appName} Support.',
      installationManualLink: 'GrovantCode V2 installationsmanual',
      installationManualLinkWithTags: '<link>GrovantCode V2 installationsmanual</link>',
    },
  },
};
