import type { StateStore } from './stateStore';

export const stateStore: StateStore = {
  getString: (key) => localStorage.getItem(`state/${key}`) ?? undefined,
  set: (key, text) => localStorage.setItem(`state/${key}`, text),
  remove: (key) => localStorage.removeItem(`state/${key}`),
};
