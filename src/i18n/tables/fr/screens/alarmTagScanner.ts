/*
 * Holds the French texts for adding an alarm tag, grouped by stage, with a tag already in use kept
 * apart from one not found.
 */
import type { alarmTagScanner as english } from '../../en/screens/alarmTagScanner';
import type { Some } from '../../types';

/**
 * Step numbers are typed into the strings, so a numbered list would show them twice. The
 * two-second hold appears in initialStage.message and instruction.li2, which must agree.
 */
export const alarmTagScanner: Some<typeof english> = {
  initialStage: {
    title: "Ajouter un badge d'alarme",
    message:
      "1. Maintenez le badge d'alarme au centre du clavier pendant 2 s.\n2. Appuyez sur le cadenas ouvert.\n3. Appuyez sur «Continuer».",
  },
  scanningStage: {
    title: 'Lecture en cours',
  },
  successStage: {
    title: "Badge d'alarme ajouté",
    message: "Le badge d'alarme est prêt à l'emploi.",
  },
  failureStage: {
    title: "Badge d'alarme introuvable",
    message: "Veuillez présenter à nouveau le badge d'alarme.",
  },
  tagInUseFailureStage: {
    message: "Le badge d'alarme est déjà utilisé.",
    title: "Le badge d'alarme n'a pas été ajouté.",
  },
  instruction: {
    li1: "1. Préparez votre nouveau badge d'alarme avant d'appuyer sur «Continuer».",
    li2: "2. Maintenez le badge d'alarme au centre du clavier pendant 2 secondes.",
    li3: '3. Appuyez sur le cadenas ouvert.',
  },
};
