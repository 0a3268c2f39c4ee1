/*
 * Supplies the German texts for adding an alarm tag at the keypad, grouped by stage: start,
 * scanning, success and two kinds of failure. Each stage has a title, and all but the scanning
 * stage add a message. A separate instruction group gives the steps as single lines.
 */
import type { alarmTagScanner as english } from '../../en/screens/alarmTagScanner';
import type { Some } from '../../types';

/**
 * Step numbers are written into the strings, so a list that numbers its own items would show them
 * twice. The two step lists are not the same: initialStage starts with holding the tag to the
 * keypad, while instruction first asks to have it ready, which moves the holding to step 2.
 * failureStage asks for another scan, whereas tagInUseFailureStage reports a tag that is already
 * taken, where scanning again would not help.
 */
export const alarmTagScanner: Some<typeof english> = {
  initialStage: {
    title: 'Alarmchip hinzufügen',
    message:
      '1. Halten Sie den Alarmchip 2 Sek. lang an die Mitte des Bedienteils.\n2. Drücken Sie auf das offene Schloss.\n3. Tippen Sie auf „Fortfahren“.',
  },
  scanningStage: {
    title: 'Wird gescannt',
  },
  successStage: {
    title: 'Alarmchip hinzugefügt',
    message: 'Der Alarmchip ist einsatzbereit.',
  },
  failureStage: {
    title: 'Alarmchip nicht gefunden',
    message: 'Bitte scannen Sie den Alarmchip erneut.',
  },
  tagInUseFailureStage: {
    message: 'Der Alarmchip wird bereits verwendet.',
    title: 'Der Alarmchip wurde nicht hinzugefügt.',
  },
  instruction: {
    li1: '1. Halten Sie Ihren neuen Alarmchip bereit, bevor Sie auf „Fortfahren“ tippen.',
    li2: '2. Halten Sie den Alarmchip 2 Sekunden lang an die Mitte des Bedienteils.',
    li3: '3. Drücken Sie auf das offene Schloss.',
  },
};
