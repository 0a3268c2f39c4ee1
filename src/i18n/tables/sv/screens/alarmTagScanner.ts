import type { alarmTagScanner as english } from '../../en/screens/alarmTagScanner';
import type { Some } from '../../types';

export const alarmTagScanner: Some<typeof english> = {
  initialStage: {
    title: 'Lägg till larmbricka',
    message:
      '1. Håll larmbrickan mot mitten av manöverpanelen i 2 sekunder.\n2. Tryck på det öppna hänglåset.\n3. Tryck på "Fortsätt".',
  },
  scanningStage: {
    title: 'Skannar',
  },
  successStage: {
    title: 'Larmbrickan har lagts till',
    message: 'Larmbrickan är klar att användas.',
  },
  failureStage: {
    title: 'Larmbrickan hittades inte',
    message: 'Vänligen skanna larmbrickan igen.',
  },
  tagInUseFailureStage: {
    message: 'Larmbrickan används redan.',
    title: 'Larmbrickan lades inte till.',
  },
  instruction: {
    li1: '1. Ha din nya larmbricka redo innan du trycker på "Fortsätt".',
    li2: '2. Håll larmbrickan mot mitten av manöverpanelen i 2 sekunder.',
    li3: '3. Tryck på det öppna hänglåset.',
  },
};
