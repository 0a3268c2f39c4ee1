/**
 * Holds English text for adding an alarm tag, grouped by stage: start, scanning, then success, not
 * found or already in use. The scanning stage has a title but no message. Step numbers are part of
 * the strings, so showing them in a numbered list would number them twice.
 */
export const alarmTagScanner = {
  initialStage: {
    title: 'Add alarm tag',
    message:
      '1. Hold the alarm tag in the center of the keypad for 2 sec.\n2. Press padlock open.\n3. Click on continue.',
  },
  scanningStage: {
    title: 'Scanning',
  },
  successStage: {
    title: 'Alarm tag added',
    message: 'The alarm tag is ready for use.',
  },
  failureStage: {
    title: 'Alarm tag not found',
    message: 'Please, scan the alarm tag again.',
  },
  tagInUseFailureStage: {
    message: 'Alarm tag is already in use.',
    title: 'Alarm tag was not added.',
  },
  instruction: {
    li1: '1. Have your new alarm tag ready before pressing Continue.',
    li2: '2. Hold the alarm tag in the center of the keypad for 2 seconds.',
    li3: '3. Press padlock open.',
  },
};
