import { AubrelAlarmAction } from '#/core/enums';

/** The last part of each action's text key. Every screen has its own prefix. */
export const aubrelAlarmActionI18nKey = {
  [AubrelAlarmAction.AllOk]: 'allOk',
  [AubrelAlarmAction.CalledEmergencyService]: 'calledEmergencyService',
  [AubrelAlarmAction.NoContactWithUser]: 'noContactWithUser',
} as const;
