/*
 * Danish wording for choosing between standard and certified mode on a Gateway, from the two
 * options and their explanations to the dialog that confirms the choice.
 */
import type { gatewayInstallationMode as english } from '../../en/screens/gatewayInstallationMode';
import type { Some } from '../../types';

/**
 * Each mode name is written three times, in radioButton, in the mode's own group and in
 * infoDialog, and these must stay equal so that the user confirms the same name they picked. Both
 * sectionHeader and chosenModeInfo say that the mode cannot be changed later; keep that warning in
 * both, since one belongs to the choice and the other to the confirmation.
 */
export const gatewayInstallationMode: Some<typeof english> = {
  screenTitle: 'Installationstilstand',
  sectionTitle: 'Vælg installationstilstand for denne Gateway.',
  sectionHeader: 'Den valgte tilstand kan ikke ændres efter installationen.',
  radioButton: {
    standardMode: 'Standardtilstand',
    certifiedMode: 'Certificeret tilstand',
  },
  standardMode: {
    sectionTitle: 'Standardtilstand',
    sectionDescription:
      'Er til dig, der ønsker flere valgmuligheder, for eksempel at tilpasse alarmindstillingerne mere, end den certificerede tilstand tillader.\n\nBemærk: Et forsikringsselskab vil måske ikke forsikre dine ejendele, hvis installationen ikke er udført i certificeret tilstand efter EN-50131.',
  },
  certifiedMode: {
    sectionDescription:
      'Er til dig, der ønsker, at alarmsystemet følger standarden EN-50131. Nogle alarmindstillinger er så givet af standarden og kan ikke ændres.\n\nBemærk: Spørg dit forsikringsselskab, om det kræver denne tilstand.',
    sectionTitle: 'Certificeret tilstand',
  },
  infoDialog: {
    selectedInstallationMode: 'Den valgte installationstilstand er:',
    certifiedMode: 'Certificeret tilstand',
    standardMode: 'Standardtilstand',
    title: 'Bekræft installationstilstand',
    chosenModeInfo:
      'Den valgte tilstand indstilles på Gatewayen og kan ikke ændres senere. Bekræft dit valg, før du fortsætter installationen.',
  },
};
