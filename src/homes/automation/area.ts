import { homeArea } from '../area';
import type { HomesState } from '../state';

/** Rules, groups of devices and their scenes. */
export const automation = homeArea((homes) => homes.automation);
export const CLEAR_AUTOMATION_ERROR = 'Home/Automation/CLEAR_AUTOMATION_ERROR';
export const clearAutomationError = automation.clear(CLEAR_AUTOMATION_ERROR);

/** New lists of groups and scenes begin with no rule being saved. */
export const forgetSavedRules = ({ automation }: HomesState) => {
  delete automation.ruleLoading;
};
