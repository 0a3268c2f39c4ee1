/*
 * Provides general German wording used across the app, such as navigation labels, on/off, the
 * password hint and confirmation questions. The parent table spreads these keys into its root, so
 * each name here shares a namespace with the section names there.
 */
import type { common as english } from '../en/common';
import type { Some } from '../types';

/**
 * The password hint only states the rule and enforces nothing, so it has to change along with the
 * check: "Haus2024" fits with 8 characters, upper and lower case and digits, while "haus2024"
 * lacks the capital. In unsavedChangesAlert, "Ja" belongs to leave because the question asks about
 * leaving; rewording it to ask about staying would reverse the meaning of both buttons.
 * floorLevelNumber with floorNumber 2 reads "Geschoss 2".
 */
export const common: Some<typeof english> = {
  next: 'Weiter',
  nextStep: 'Nächster Schritt',
  ok: 'O.K.',
  on: 'Ein',
  off: 'Aus',
  passwordInformation:
    'Das Passwort muss aus mindestens 8 Zeichen bestehen und muss mindestens einen Großbuchstaben, einen Kleinbuchstaben und eine Ziffer enthalten.',
  floorLevelNumber: 'Geschoss %{floorNumber}',
  bugReporter: {
    talkToUs: 'Rede mit uns',
  },
  logoutAlert: {
    message: 'Möchten Sie sich abmelden?',
  },
  unsavedChangesAlert: {
    message: 'Du hast nicht gespeicherte Änderungen. Möchten Sie diese Seite wirklich verlassen?',
    leave: 'Ja',
    stay: 'Nein',
  },
  exitInstallationAlert: {
    message: 'Möchten Sie den Installationsvorgang wirklich abbrechen?',
  },
  deleteARCContactAlert: {
    message: 'Möchten Sie diesen Ansprechpartner wirklich entfernen?',
  },
  deleteLocationWithGatewayAlert: {
    message: 'Möchten Sie den Standort mit der Zentraleinheit wirklich löschen?',
  },
  developerOptions: {
    pushNotRegistered: 'Push-Benachrichtigungen werden nicht registriert.',
    pushNotAvailable: 'Push-Benachrichtigungen sind im Emulator nicht verfügbar.',
  },
};
