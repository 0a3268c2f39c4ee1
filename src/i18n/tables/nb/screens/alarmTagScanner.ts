import type { alarmTagScanner as english } from '../../en/screens/alarmTagScanner';
import type { Full } from '../../types';

export const alarmTagScanner: Full<typeof english> = {
  initialStage: {
    title: 'Legg til alarmbrikke',
    message:
      "1. Hold nøkkelbrikken mot midten av betjeningspanelet i 2 sekunder.\n2. Trykk på hengelås-åpen symbolet.\n3. Trykk 'Fortsett'.",
  },
  scanningStage: {
    title: 'Skanner',
  },
  successStage: {
    title: 'Alarmbrikke lagt til',
    message: 'Alarmbrikken er klar til bruk.',
  },
  failureStage: {
    title: 'Nøkkelbrikke ikke funnet',
    message: 'Vennligst skann nøkkelbrikken igjen.',
  },
  tagInUseFailureStage: {
    message: 'Nøkkelbrikke er allerede i bruk.',
    title: 'Nøkkelbrikke ble ikke lagt til.',
  },
  instruction: {
    li1: '1. Finn frem nøkkelbrikken du ønsker å legge til og trykk Fortsett.',
    li2: '2. Hold nøkkelbrikken mot midten av betjeningspanelet i 2 sekunder.',
    li3: '3. Trykk på hengelås-åpen symbolet.',
  },
};
