import type { Links } from './links';
import { facts, links as opened } from './phone.web';

const scheme = (url: string) => /^([a-z][a-z0-9+.-]*):/i.exec(url)?.[1]?.toLowerCase() ?? '';

export const links: Links = {
  canOpen: async (url) => facts.schemes.includes(scheme(url)),
  async open(url) {
    if (!facts.schemes.includes(scheme(url))) throw new Error('No app opens this link');
    opened.push(url);
    if (scheme(url).startsWith('http')) window.open(url, '_blank', 'noopener');
    else location.assign(url);
  },
};
