/*
 * Provides the German wording for a family of Grovant door locks: how to mount each one, what to
 * prepare on the lock, and how to pair it with the central unit. The fuller entries pair an
 * installation guide with a paged pairing instruction, and the last entry carries just a display
 * name. Some strings are templates, not finished text: they contain %{...} placeholders, inline
 * tags such as <link>, <u> and <b>, or \n line breaks. These markers must survive any rewording
 * exactly as written, because only the words around them are German. The English table contributes
 * its type and no run-time value.
 */
import type { grovant as english } from '../../en/devices/grovant';
import type { Some } from '../../types';

/**
 * GrovantCode V2 is spelled out in its guide, so a rename touches displayName, paragraph2 and both
 * manual links; the two touch models use %{modelName} there instead. Each manual link exists plain
 * and wrapped in <link>, and the wording of the pair matches. Preparation differs by lock: Code
 * Touch needs its master code changed before pairing, Finger Touch needs a master fingerprint
 * added first, and each confirmationMessage beside the pages states that this was done. For
 * GrovantCode V2 the confirmation sits inside page0, after the warning that the first two codes
 * become permanent master codes. The 15-minute delayInfo text occurs three times under Finger
 * Touch, so edit all copies.
 */
export const grovant: Some<typeof english> = {
  grovantDoorLock: {
    displayName: 'GrovantCode V2',
    pairingInstruction: {
      page0: {
        paragraph1: 'Montieren Sie das Türschloss, bevor Sie es mit der Zentraleinheit verbinden.',
        paragraph2:
          'Halten Sie bei der Installation des Moduls immer einen anderen Eingang offen, damit Sie sich nicht aussperren.',
        important: 'WICHTIG!',
        paragraph3:
          'Die ersten beiden von der App hinzugefügten Codes werden zu den Mastercodes und die Benutzer mit diesen Codes können nicht entfernt werden.',
        paragraph4: 'Geben Sie diese beiden Codes Personen, die immer Zugang zu Ihrem Zuhause haben werden.',
        confirmationMessage: 'Bestätigen',
        paragraph1New:
          'Montieren Sie das Türschloss und prüfen Sie, ob es funktioniert, bevor Sie es mit der Zentraleinheit verbinden.',
      },
      page1: {
        advice: 'Lassen Sie die Tür offen, bis das Schloss verbunden ist.',
        li1: 'Nehmen Sie die Batterieabdeckung des Türschlosses ab.',
        li2: 'Nehmen Sie die Batterien heraus.',
        li3: 'Setzen Sie das Modul ein, wie im Handbuch des Schlosses gezeigt.',
        li4: 'Setzen Sie die Batterien wieder ein und schließen Sie die Abdeckung.',
        advice2:
          'Nehmen Sie die Batterien aus dem Türschloss, bevor Sie das Modul einsetzen, und lassen Sie die Tür offen, bis das Schloss verbunden ist.',
        important: 'WICHTIG!',
        li5: 'Nehmen Sie die Batterieabdeckung ab und die Batterien heraus.',
        li6: 'Setzen Sie das Modul ein, wie im Handbuch des Schlosses gezeigt.',
        li7: 'Setzen Sie die Batterien wieder ein und schließen Sie die Abdeckung.',
        paragraph1:
          'Das Modul sucht nun automatisch bis zu 4 Minuten lang nach einem Netzwerk, zu dem es sich verbinden kann.',
      },
      page2: {
        paragraph1: 'Warten Sie, bis die App anzeigt, dass das Türschloss verbunden ist.',
        paragraph2: 'Testen Sie das Türschloss bei geöffneter Tür.',
      },
    },
    installationGuide: {
      paragraph1: 'So montieren Sie das Türschloss:',
      paragraph2:
        'Gehen Sie in der App zu „Gerät hinzufügen“, wählen Sie GrovantCode V2 und folgen Sie der Kopplungsanleitung. Die Zentraleinheit wechselt automatisch in den Kopplungsmodus.',
      paragraph3: 'Haben Sie Probleme bei der Einbindung des Türschlosses? Sehen Sie sich dieses Video an.',
      paragraph4: 'Haben Sie weiterhin Probleme, wenden Sie sich an den Support von %{appName}.',
      installationManualLink: 'GrovantCode V2 Installationshandbuch',
      installationManualLinkWithTags: '<link>GrovantCode V2 Installationshandbuch</link>',
    },
  },
  grovantCodeTouch: {
    displayName: 'Grovant Code Touch',
    pairingInstruction: {
      page1: {
        advice: 'Lassen Sie die Tür offen, bis das Türschloss verbunden ist.',
        li1: 'Nehmen Sie die Batterieabdeckung auf der Innenseite des Türschlosses ab.',
        moduleConnectionInfo:
          'Das Modul sucht nun automatisch nach der Zentraleinheit. Warten Sie, bis die App anzeigt, dass das Türschloss verbunden ist.',
        li2: 'Nehmen Sie die Batterien heraus.',
        li3: 'Setzen Sie das Modul ein, wie im Handbuch des Schlosses gezeigt.',
        li4: 'Setzen Sie die Batterien wieder ein und schließen Sie die Abdeckung.',
      },
      page0: {
        paragraph1:
          'Halten Sie bei der Installation des Moduls immer einen anderen Eingang offen, damit Sie sich nicht aussperren, falls etwas schiefgeht.\nDer Mastercode am Türschloss muss geändert werden, <u>bevor</u> Sie das Schloss mit der Zentraleinheit koppeln.',
        important: 'WICHTIG!',
        paragraph2: 'So ändern Sie den Mastercode:',
        li1: 'Lassen Sie die Tür offen.',
        paragraph3:
          'Bewahren Sie den Mastercode an einem sicheren Ort auf. Sie benötigen ihn, um die Einstellungen des Türschlosses zu ändern.',
        li2: 'Den aktuellen Mastercode finden Sie im Handbuch des Schlosses.',
        li3: 'Aktivieren Sie das Tastenfeld am Türschloss.',
        li4: 'Öffnen Sie das Menü für den Mastercode, wie im Handbuch des Schlosses beschrieben.',
        li5: 'Geben Sie den aktuellen Mastercode ein.',
        li6: 'Geben Sie den neuen Mastercode ein und bestätigen Sie ihn.',
        li7: 'Testen Sie den neuen Mastercode bei geöffneter Tür.',
      },
      confirmationMessage: 'Ich habe den Mastercode geändert.',
    },
    installationGuide: {
      installationManualLink: '%{modelName} Installationshandbuch',
      paragraph1: 'So montieren Sie das Türschloss:',
      paragraph2:
        'Gehen Sie auf dem Gerätebildschirm zu „Gerät hinzufügen“, wählen Sie dann %{modelName} und folgen Sie der Kopplungsanleitung. Die Zentraleinheit wechselt automatisch in den Kopplungsmodus, sobald sie bereit ist.',
      paragraph3: 'Haben Sie Probleme bei der Einbindung von %{modelName}? Sehen Sie sich dieses Video an.',
      paragraph4: 'Haben Sie weiterhin Probleme, wenden Sie sich an den Support von %{appName}.',
      installationManualLinkWithTags: '<link>%{modelName} Installationshandbuch</link>',
    },
  },
  grovantFingerTouch: {
    displayName: 'Grovant Finger Touch',
    installationGuide: {
      installationManualLink: '%{modelName} Installationshandbuch',
      paragraph1: 'So montieren Sie das Türschloss:',
      paragraph2:
        'Gehen Sie auf dem Gerätebildschirm zu „Gerät hinzufügen“, wählen Sie dann %{modelName} und folgen Sie der Kopplungsanleitung. Die Zentraleinheit wechselt automatisch in den Kopplungsmodus, sobald sie bereit ist.',
      paragraph3: 'Haben Sie Probleme bei der Einbindung von %{modelName}? Sehen Sie sich dieses Video an.',
      paragraph4: 'Haben Sie weiterhin Probleme, wenden Sie sich an den Support von %{appName}.',
      delayInfo: '<b>Hinweis:</b>\nWARTEN SIE BIS ZU 15 MINUTEN, BEVOR SIE ZUGÄNGE HINZUFÜGEN.',
      installationManualLinkWithTags: '<link>%{modelName} Installationshandbuch</link>',
    },
    pairingInstruction: {
      page1: {
        delayInfo: '<b>Hinweis:</b>\nWARTEN SIE BIS ZU 15 MINUTEN, BEVOR SIE ZUGÄNGE HINZUFÜGEN.',
        paragraph1:
          'Am Türschloss muss ein Master-Fingerabdruck hinzugefügt werden, bevor Sie das Schloss mit der Zentraleinheit koppeln. So fügen Sie ihn hinzu:',
        li1: 'Lassen Sie die Tür offen.',
        li2: 'Aktivieren Sie das Tastenfeld am Türschloss.',
        li3: 'Geben Sie den Mastercode ein, wie im Handbuch des Schlosses beschrieben.',
        li4: 'Wählen Sie das Menü zum Hinzufügen eines Master-Fingerabdrucks.',
        li5: 'Legen Sie den Finger auf den Leser, bis das Schloss den Fingerabdruck bestätigt. Wiederholen Sie dies, wenn das Schloss dazu auffordert.',
        li6: 'Testen Sie den Fingerabdruck bei geöffneter Tür.',
        important: 'WICHTIG!',
      },
      confirmationMessage: 'Ich habe einen Master-Fingerabdruck hinzugefügt',
      page2: {
        delayInfo: '<b>Hinweis:</b>\nWARTEN SIE BIS ZU 15 MINUTEN, BEVOR SIE ZUGÄNGE HINZUFÜGEN.',
      },
    },
    installationGuides: {
      page0: {
        link: 'Installationshandbuch',
      },
    },
  },
  grovantCode: {
    displayName: 'Code',
  },
};
