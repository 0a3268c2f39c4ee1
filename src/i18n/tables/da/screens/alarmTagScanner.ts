/*
 * Danish text for adding an alarm tag, grouped by the stage the scan has reached: start, scanning,
 * success, not found, or already in use. A separate instruction group holds the preparation steps
 * as single lines.
 */
import type { alarmTagScanner as english } from '../../en/screens/alarmTagScanner';
import type { Some } from '../../types';

/**
 * Step numbers are part of the strings, so a list that adds its own numbering would show them
 * twice. The initial message packs three steps into one string with line breaks, while the
 * instruction group has one key per step and a different first step. Both quote the button text
 * "Fortsæt", which must match the button the user sees.
 */
export const alarmTagScanner: Some<typeof english> = {
  initialStage: {
    title: 'Tilføj alarmbrik',
    message:
      '1. Hold alarmbrikken mod midten af betjeningspanelet i 2 sekunder.\n2. Tryk på symbolet med den åbne hængelås.\n3. Tryk på "Fortsæt".',
  },
  scanningStage: {
    title: 'Scanner',
  },
  successStage: {
    title: 'Alarmbrik tilføjet',
    message: 'Alarmbrikken er klar til brug.',
  },
  failureStage: {
    title: 'Alarmbrikken blev ikke fundet',
    message: 'Scan venligst alarmbrikken igen.',
  },
  tagInUseFailureStage: {
    message: 'Alarmbrikken er allerede i brug.',
    title: 'Alarmbrikken blev ikke tilføjet.',
  },
  instruction: {
    li1: '1. Hav din nye alarmbrik klar, før du trykker på "Fortsæt".',
    li2: '2. Hold alarmbrikken mod midten af betjeningspanelet i 2 sekunder.',
    li3: '3. Tryk på symbolet med den åbne hængelås.',
  },
};
