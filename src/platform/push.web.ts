import { facts, phoneEvents } from './phone.web';
import type { Push } from './push';

export const push: Push = {
  async getToken() {
    if (facts.pushToken === 'refused') throw new Error('The push service gives no token');
    if (facts.pushToken === 'never') return new Promise<never>(() => {});
    return facts.pushToken;
  },
  onToken: phoneEvents.pushToken.listen,
  setChannelName: async () => {},
  requestPermission: async () => facts.pushAllowed,
  openingMessage: async () => facts.openingMessage,
  onMessage: phoneEvents.pushMessage.listen,
  dropWaiting() {},
};
