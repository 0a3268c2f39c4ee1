/*
 * Provides the German setup texts for Yale Doorman locks, from mounting through reset and pairing
 * to the first door code. The V2N entry holds three separate trees, pairingInstruction,
 * installationGuide and instruction, while the L3 entry has instruction alone and the unknown
 * model just a name. Within instruction, page0 introduces the links and later pages walk through
 * numbered steps. Reset comes before pairing in both instruction trees, and the V2N text states
 * that the lock must be reset before it is connected.
 */
import type { yale as english } from '../../en/devices/yale';
import type { Some } from '../../types';

/**
 * Capitalised words in quotes repeat sibling labels: installationVideoLinkDescription names the
 * text in installationVideo, and moreInformationDescription the one in moreInformation, so a
 * renamed label must be changed in its sentence too. The quoted English phrases, such as "Menu
 * mode" and "Integration activated", are what the lock says aloud, so translating them would leave
 * the user waiting for words that never come. The li numbers follow the order of work: the door
 * stays open from li1 of the reset page, which keeps a failed code from locking the user out. In
 * page4 of V2N, description0 is the step heading although it is written after description2.
 */
export const yale: Some<typeof english> = {
  yaleDoormanV2N: {
    displayName: 'Yale Doorman V2N',
    pairingInstruction: {
      page0: {
        paragraph1: 'Montieren Sie das Türschloss, bevor Sie es mit der Zentraleinheit verbinden.',
        paragraph2: 'Lassen Sie die Tür offen, bis das Türschloss verbunden ist.',
      },
      page1: {
        li1: 'Nehmen Sie die Batterieabdeckung ab und die Batterien heraus.',
        li2: 'Setzen Sie das Modul ein, wie im Handbuch des Schlosses gezeigt.',
        li3: 'Setzen Sie die Batterien wieder ein und schließen Sie die Abdeckung.',
      },
      page2: {
        li1: 'Aktivieren Sie das Tastenfeld am Türschloss.',
        li2: 'Geben Sie <b># den Mastercode #</b> ein.',
      },
      page3: {
        paragraph1: 'Das Schloss sagt „Menu mode“.',
        paragraph2: 'Wählen Sie das Menü für die Integration, wie im Handbuch des Schlosses beschrieben.',
        paragraph3: 'Das Schloss sagt „Integration activated“, wenn es verbunden ist.',
      },
      page4: {
        paragraph1: 'Stellt das Türschloss keine Verbindung her, stellen Sie die Zentraleinheit näher an das Schloss.',
        paragraph2:
          'Hilft das nicht, verwenden Sie die Reset-Taste am schwarzen Modul, wie im Handbuch des Schlosses beschrieben.',
        paragraph3: 'Versuchen Sie dann erneut, das Türschloss zu verbinden.',
      },
    },
    installationGuide: {
      paragraph1: 'Montieren Sie das Türschloss wie im Handbuch des Schlosses beschrieben.',
      paragraph2:
        'Gehen Sie in der App zu „Gerät hinzufügen“, wählen Sie Yale Doorman V2N und folgen Sie der Kopplungsanleitung.',
      paragraph3: 'War das Türschloss bereits einmal verbunden, muss es zuerst zurückgesetzt werden.',
      resetManualLink: 'Anleitung zum Zurücksetzen',
    },
    instruction: {
      page0: {
        paragraph1:
          'Montieren Sie das Türschloss, bevor Sie es mit der Zentraleinheit verbinden. Lassen Sie die Tür offen, bis das Schloss verbunden ist.',
        installationVideoLinkDescription:
          'Tippen Sie auf „INSTALLATIONSVIDEO“, um zu sehen, wie das Türschloss installiert wird.',
        installationVideo: 'INSTALLATIONSVIDEO',
        moreInformationDescription: 'Tippen Sie auf „MEHR INFORMATIONEN“, um mehr über das Türschloss zu erfahren.',
        moreInformation: 'MEHR INFORMATIONEN',
        checkInformationDescription:
          'Tippen Sie auf „INSTALLATIONSANLEITUNG“, um eine Schritt-für-Schritt-Anleitung zu erhalten.',
        installationGuide: 'INSTALLATIONSANLEITUNG',
        checkPairingInformationDescription:
          'Bitte lesen Sie die „INSTALLATIONSANLEITUNG“, bevor Sie auf „WEITER“ tippen.',
      },
      page1: {
        step1:
          'Schritt 1. Türschloss zurücksetzen:\n\nDas Türschloss MUSS zurückgesetzt werden, BEVOR es mit der Zentraleinheit verbunden wird.\n\nGehen Sie wie folgt vor:',
        li1: 'Lassen Sie die Tür offen, damit Sie sich nicht aussperren.',
        li2: 'Nehmen Sie die Batterieabdeckung auf der Innenseite des Türschlosses ab.',
        li3: 'Nehmen Sie die Batterien heraus.',
        li4: 'Setzen Sie das Modul ein, wie im Handbuch des Schlosses gezeigt.',
        li5: 'Setzen Sie das Türschloss zurück, wie im Handbuch des Schlosses beschrieben.',
        li6: 'Vergewissern Sie sich, dass die Batterien wieder eingesetzt sind, und schließen Sie die Abdeckung.',
        li7: 'Wenn das Schloss „enter new master code“ sagt, geben Sie einen neuen Mastercode ein und bestätigen Sie ihn, wie im Handbuch des Schlosses beschrieben.',
        li8: 'Testen Sie den neuen Mastercode bei geöffneter Tür.',
        li9: 'Bewahren Sie den Mastercode an einem sicheren Ort auf.',
        li10: 'Gehen Sie zum nächsten Schritt.',
      },
      page2: {
        step2: 'Schritt 2. Türschloss prüfen:',
        li1: 'Aktivieren Sie das Tastenfeld am Türschloss.',
        li2: 'Geben Sie den Mastercode ein.',
        li3: 'Prüfen Sie, ob das Türschloss öffnet und verriegelt.',
      },
      page3: {
        step3: 'Schritt 2. Modul mit der Zentraleinheit verbinden:',
        li1: 'Stellen Sie die Zentraleinheit in die Nähe des Türschlosses.',
        li2: 'Vergewissern Sie sich, dass die Zentraleinheit an den Strom angeschlossen ist.',
        description1:
          'Stellen Sie die Zentraleinheit in die Nähe des Türschlosses. Sie wechselt automatisch in den Kopplungsmodus.',
        li3: 'Aktivieren Sie das Tastenfeld und geben Sie den Mastercode ein, wie im Handbuch des Schlosses beschrieben. Das Schloss sagt „Menu mode“.',
        li4: 'Wählen Sie das Menü für die Integration, wie im Handbuch des Schlosses beschrieben.',
        li5: 'Warten Sie, bis das Schloss „Integration activated“ sagt.',
        description2: 'Sagt das Schloss nicht „Integration activated“, wiederholen Sie die obigen Schritte.',
      },
      page4: {
        li1: 'Gehen Sie zur Übersicht, wenn das Türschloss hinzugefügt wurde.',
        li2: 'Öffnen Sie das Widget des Türschlosses.',
        li3: 'Wählen Sie den Benutzer, der den Türcode erhalten soll.',
        description1: 'Das Türschloss ist nun mit der Zentraleinheit verbunden.',
        description2: 'Sie können nun Türcodes für weitere Benutzer hinzufügen.',
        description0: 'Schritt 3. Ersten Türcode festlegen:',
        li4: 'Geben Sie den Türcode ein und speichern Sie ihn.',
        li5: 'Testen Sie den Türcode bei geöffneter Tür.',
      },
    },
  },
  yaleDoormanL3: {
    displayName: 'Yale Doorman L3',
    instruction: {
      page0: {
        paragraph1:
          'Montieren Sie das Türschloss, bevor Sie es mit der Zentraleinheit verbinden. Lassen Sie die Tür offen, bis das Schloss verbunden ist.',
        installationVideoLinkDescription:
          'Tippen Sie auf „INSTALLATIONSVIDEO“, um zu sehen, wie das Türschloss installiert wird.',
        installationVideo: 'INSTALLATIONSVIDEO',
        moreInformationDescription: 'Tippen Sie auf „MEHR INFORMATIONEN“, um mehr über das Türschloss zu erfahren.',
        moreInformation: 'MEHR INFORMATIONEN',
        installationGuide: 'INSTALLATIONSANLEITUNG',
        checkInformationDescription:
          'Tippen Sie auf „INSTALLATIONSANLEITUNG“, um eine Schritt-für-Schritt-Anleitung zu erhalten.',
        checkPairingInformationDescription:
          'Bitte lesen Sie die „INSTALLATIONSANLEITUNG“, bevor Sie auf „WEITER“ tippen.',
      },
      page1: {
        step1: 'Schritt 1. Türschloss zurücksetzen:',
        li1: 'Lassen Sie die Tür offen, damit Sie sich nicht aussperren.',
        li2: 'Nehmen Sie die Batterieabdeckung auf der Innenseite des Türschlosses ab.',
        li3: 'Nehmen Sie die Batterien heraus.',
        li4: 'Suchen Sie die Reset-Taste, wie im Handbuch des Schlosses gezeigt.',
        li5: 'Setzen Sie das Türschloss zurück, wie im Handbuch des Schlosses beschrieben.',
        li6: 'Warten Sie, bis das Schloss bestätigt, dass es zurückgesetzt wurde.',
        li7: 'Vergewissern Sie sich, dass die Batterien wieder eingesetzt sind, und schließen Sie die Abdeckung.',
        li8: 'Geben Sie einen neuen Mastercode ein und bestätigen Sie ihn, wie im Handbuch des Schlosses beschrieben.',
        li9: 'Testen Sie den neuen Mastercode bei geöffneter Tür.',
      },
      page2: {
        step2: 'Schritt 2. Türschloss mit der Zentraleinheit verbinden:',
        li1: 'Stellen Sie die Zentraleinheit in die Nähe des Türschlosses.',
        li2: 'Nehmen Sie die Batterieabdeckung ab und die Batterien heraus.',
        li3: 'Setzen Sie das Modul ein, wie im Handbuch des Schlosses gezeigt.',
        li4: 'Setzen Sie die Batterien wieder ein und schließen Sie die Abdeckung.',
        li5: 'Aktivieren Sie das Tastenfeld und geben Sie den Mastercode ein, wie im Handbuch des Schlosses beschrieben.',
        li6: 'Wählen Sie das Menü für die Integration, wie im Handbuch des Schlosses beschrieben.',
        li7: 'Warten Sie, bis das Schloss die Integration bestätigt.',
        li8: 'Warten Sie, bis die App anzeigt, dass das Türschloss verbunden ist.',
        li9: 'Testen Sie das Türschloss bei geöffneter Tür.',
      },
    },
  },
  yaleDoormanUnknown: {
    displayName: 'Yale Doorman',
  },
};
