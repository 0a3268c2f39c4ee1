import type { gatewayInstallationMode as english } from '../../en/screens/gatewayInstallationMode';
import type { Some } from '../../types';

export const gatewayInstallationMode: Some<typeof english> = {
  screenTitle: 'Installationsmodus',
  sectionTitle: 'Wählen Sie den Installationsmodus für diese Zentraleinheit.',
  sectionHeader: 'Der ausgewählte Modus kann nach der Installation nicht geändert werden.',
  radioButton: {
    standardMode: 'Standardmodus',
    certifiedMode: 'Zertifizierter Modus',
  },
  standardMode: {
    sectionTitle: 'Standardmodus',
    sectionDescription:
      'Für alle, die mehr Auswahl wünschen und zum Beispiel die Alarmeinstellungen stärker an ihren Bedarf anpassen möchten, als es der zertifizierte Modus erlaubt.\n\nHinweis: Eine Versicherung versichert Ihr Eigentum möglicherweise nicht, wenn es nicht im nach EN-50131 zertifizierten Modus installiert ist.',
  },
  certifiedMode: {
    sectionDescription:
      'Für alle, deren Alarmsystem der Norm EN-50131 entsprechen soll. Einige Alarmeinstellungen sind dann durch die Norm vorgegeben und können nicht geändert werden.\n\nHinweis: Fragen Sie Ihre Versicherung, ob sie diesen Modus verlangt.',
    sectionTitle: 'Zertifizierter Modus',
  },
  infoDialog: {
    selectedInstallationMode: 'Ausgewählter Installationsmodus:',
    certifiedMode: 'Zertifizierter Modus',
    standardMode: 'Standardmodus',
    title: 'Installationsmodus bestätigen',
    chosenModeInfo:
      'Der gewählte Modus wird auf der Zentraleinheit eingerichtet und kann danach nicht geändert werden. Bestätigen Sie Ihre Auswahl, bevor Sie mit der Installation fortfahren.',
  },
};
