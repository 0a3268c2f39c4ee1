import { AppState } from 'react-native';

export type AppStatus = 'active' | 'inactive' | 'background';
export type AppStateFacility = {
  current(): AppStatus;
  onChange(handler: (status: AppStatus) => void): () => void;
};

// Hermes caches the phone's UTC offset, and nothing tells it that the time zone has changed. It only notices when it
// meets a date that it has not cached yet, so each return to the foreground reads another one.
let uncached = Date.UTC(2020, 0, 1);
AppState.addEventListener('change', (status) => {
  if (status !== 'active') return;
  uncached -= 1;
  new Date(uncached).getHours();
});

const read = (status: string): AppStatus => (status === 'background' || status === 'inactive' ? status : 'active');
export const appState: AppStateFacility = {
  current: () => read(AppState.currentState),
  onChange(handler) {
    const subscription = AppState.addEventListener('change', (status) => handler(read(status)));
    return () => subscription.remove();
  },
};
