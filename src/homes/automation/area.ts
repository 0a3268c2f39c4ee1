import { homeArea } from '../area';
import type { HomesState } from '../state';

/** Rules, groups of devices and their scenes. */
export const automation = homeArea((homes) => homes.automation);
export const CLEAR_AUTOMATION_ERROR = 'Home/Automation/CLEAR_AUTOMATION_ERROR';
export const clearAutomationError = automation.clear(CLEAR_AUTOMATION_ERROR);

/** Fetching groups or scenes resets the per-rule loading flags. */
export const resetRuleLoading = ({ automation }: HomesState) => {
  delete automation.ruleLoading;
};
