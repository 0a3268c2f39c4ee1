import type { Texts } from './persist';

export const stateStore: Texts = {
  getString: (key) => localStorage.getItem(`state/${key}`) ?? undefined,
  set: (key, text) => localStorage.setItem(`state/${key}`, text),
  remove: (key) => localStorage.removeItem(`state/${key}`),
};
