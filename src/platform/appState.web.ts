import type { AppStateFacility } from './appState';
import { appStatus, happenings } from './phone.web';

export const appState: AppStateFacility = { current: appStatus, onChange: happenings.appStatus.listen };
