import { AppState } from 'react-native';

export type AppStatus = 'active' | 'inactive' | 'background';
export type AppStateFacility = {
  current(): AppStatus;
  onChange(handler: (status: AppStatus) => void): () => void;
};

const read = (status: string): AppStatus => (status === 'background' || status === 'inactive' ? status : 'active');
export const appState: AppStateFacility = {
  current: () => read(AppState.currentState),
  onChange(handler) {
    const subscription = AppState.addEventListener('change', (status) => handler(read(status)));
    return () => subscription.remove();
  },
};
