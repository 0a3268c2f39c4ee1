import type { AppStateFacility } from './appState';
import { appStatus, phoneEvents } from './phone.web';

export const appState: AppStateFacility = { current: appStatus, onChange: phoneEvents.appStatus.listen };
