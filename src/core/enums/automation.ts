/** The temperature that a heating rule sets: the usual or the energy-saving one. */
export const AutomationRuleHeatingModes = {
  STANDARD: 'STANDARD',
  ALTERNATIVE: 'ALTERNATIVE',
} as const;
export type AutomationRuleHeatingModes = (typeof AutomationRuleHeatingModes)[keyof typeof AutomationRuleHeatingModes];

/** The kinds of Aubrel rules, and of the alarms that they raise. */
export const AubrelRuleType = {
  Temperature: 'TEMPERATURE',
  RoomOccupancy: 'ROOM_OCCUPANCY',
  Movement: 'MOVEMENT',
} as const;
export type AubrelRuleType = (typeof AubrelRuleType)[keyof typeof AubrelRuleType];

/** How an Aubrel alarm was handled, in the order of the list that offers them. */
export const AubrelAlarmAction = {
  AllOk: 'ALL_OK',
  CalledEmergencyService: 'CALLED_EMERGENCY_SERVICE',
  NoContactWithUser: 'NO_CONTACT_WITH_USER',
} as const;
export type AubrelAlarmAction = (typeof AubrelAlarmAction)[keyof typeof AubrelAlarmAction];
