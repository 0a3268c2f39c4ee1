import type { yale as english } from '../../en/devices/yale';
import type { Some } from '../../types';

export const yale: Some<typeof english> = {
  yaleDoormanV2N: {
    displayName: 'Yale Doorman V2N',
    pairingInstruction: {
      page0: {
        paragraph1: 'Montera dörrlåset innan du ansluter det till Hemcentralen.',
        paragraph2: 'Håll dörren öppen tills dörrlåset är anslutet.',
      },
      page1: {
        li1: 'Ta av batteriluckan och ta ut batterierna.',
        li2: 'Sätt i modulen enligt låsets manual.',
        li3: 'Sätt tillbaka batterierna och stäng luckan.',
      },
      page2: {
        li1: 'Väck knappsatsen på dörrlåset.',
        li2: 'Ange  <b># masterkod #</b>.',
      },
      page3: {
        paragraph1: 'Låset säger "Menu mode".',
        paragraph2: 'Välj menyn för integration enligt låsets manual.',
        paragraph3: 'Låset säger "Integration activated" när det är anslutet.',
      },
      page4: {
        paragraph1: 'Om dörrlåset inte ansluts flyttar du Hemcentralen närmare låset.',
        paragraph2: 'Om det inte hjälper använder du återställningsknappen på den svarta modulen enligt låsets manual.',
        paragraph3: 'Försök sedan att ansluta dörrlåset igen.',
      },
    },
    installationGuide: {
      paragraph1: 'Montera dörrlåset enligt låsets manual.',
      paragraph2: 'Gå till «Lägg till enhet» i appen, välj Yale Doorman V2N och följ anslutningsguiden.',
      paragraph3: 'Om dörrlåset har varit anslutet tidigare måste det återställas först.',
      resetManualLink: 'Manual för återställning',
    },
    instruction: {
      page0: {
        paragraph1:
          'Montera dörrlåset innan du ansluter det till Hemcentralen. Håll dörren öppen tills låset är anslutet.',
        installationVideoLinkDescription: 'Klicka på «INSTALLATIONSVIDEO» för att se hur dörrlåset installeras.',
        installationVideo: 'INSTALLATIONSVIDEO',
        moreInformationDescription: 'Klicka på «MER INFORMATION» för att läsa mer om dörrlåset.',
        moreInformation: 'MER INFORMATION',
        checkInformationDescription: 'Klicka på «MONTERINGSANVISNING» för instruktioner steg för steg.',
        installationGuide: 'MONTERINGSANVISNING',
        checkPairingInformationDescription: 'Vänligen läs «MONTERINGSANVISNING» innan du klickar på «NÄSTA».',
      },
      page1: {
        step1:
          'Steg 1. Återställ dörrlåset:\n\nDörrlåset MÅSTE återställas INNAN det ansluts till Hemcentralen.\n\nFölj dessa steg:',
        li1: 'Håll dörren öppen så att du inte riskerar att låsa dig ute.',
        li2: 'Ta av batteriluckan på dörrlåsets insida.',
        li3: 'Ta ut batterierna.',
        li4: 'Sätt i modulen enligt låsets manual.',
        li5: 'Återställ dörrlåset enligt låsets manual.',
        li6: 'Kontrollera att batterierna är på plats igen och stäng luckan.',
        li7: 'När låset säger "enter new master code" anger du en ny masterkod och bekräftar den enligt låsets manual.',
        li8: 'Testa den nya masterkoden med dörren öppen.',
        li9: 'Förvara masterkoden på ett säkert ställe.',
        li10: 'Gå till nästa steg.',
      },
      page2: {
        step2: 'Steg 2. Kontrollera dörrlåset:',
        li1: 'Väck knappsatsen på dörrlåset.',
        li2: 'Ange masterkoden.',
        li3: 'Kontrollera att dörrlåset låser och låser upp.',
      },
      page3: {
        step3: 'Steg 2. Anslut modulen till Hemcentralen:',
        li1: 'Placera Hemcentralen nära dörrlåset.',
        li2: 'Kontrollera att Hemcentralen är ansluten till ström.',
        description1: 'Placera Hemcentralen nära dörrlåset. Den är automatiskt i anslutningsläge.',
        li3: 'Väck knappsatsen och ange masterkoden enligt låsets manual. Låset säger "Menu mode".',
        li4: 'Välj menyn för integration enligt låsets manual.',
        li5: 'Vänta tills låset säger "Integration activated".',
        description2: 'Om låset inte säger "Integration activated" upprepar du stegen ovan.',
      },
      page4: {
        li1: 'Gå till Dashboard när dörrlåset har lagts till.',
        li2: 'Öppna widgeten för dörrlåset.',
        li3: 'Välj den användare som ska ha dörrkoden.',
        description1: 'Dörrlåset är nu anslutet till Hemcentralen.',
        description2: 'Du kan nu lägga till dörrkoder för fler användare.',
        description0: 'Steg 3. Skapa den första dörrkoden:',
        li4: 'Ange dörrkoden och spara den.',
        li5: 'Testa dörrkoden med dörren öppen.',
      },
    },
  },
  yaleDoormanL3: {
    displayName: 'Yale Doorman L3',
    instruction: {
      page0: {
        paragraph1:
          'Montera dörrlåset innan du ansluter det till Hemcentralen. Håll dörren öppen tills låset är anslutet.',
        installationVideoLinkDescription: 'Klicka på «INSTALLATIONSVIDEO» för att se hur dörrlåset installeras.',
        installationVideo: 'INSTALLATIONSVIDEO',
        moreInformationDescription: 'Klicka på «MER INFORMATION» för att läsa mer om dörrlåset.',
        moreInformation: 'MER INFORMATION',
        installationGuide: 'MONTERINGSANVISNING',
        checkInformationDescription: 'Klicka på «MONTERINGSANVISNING» för instruktioner steg för steg.',
        checkPairingInformationDescription: 'Vänligen läs «MONTERINGSANVISNING» innan du klickar på «NÄSTA».',
      },
      page1: {
        step1: 'Steg 1. Återställ dörrlåset:',
        li1: 'Håll dörren öppen så att du inte riskerar att låsa dig ute.',
        li2: 'Ta av batteriluckan på dörrlåsets insida.',
        li3: 'Ta ut batterierna.',
        li4: 'Hitta återställningsknappen enligt låsets manual.',
        li5: 'Återställ dörrlåset enligt låsets manual.',
        li6: 'Vänta tills låset säger "Låset återställt till fabriksinställningar".',
        li7: 'Kontrollera att batterierna är på plats igen och stäng luckan.',
        li8: 'Ange en ny masterkod och bekräfta den enligt låsets manual.',
        li9: 'Testa den nya masterkoden med dörren öppen.',
      },
      page2: {
        step2: 'Steg 2. Anslut dörrlåset till Hemcentralen:',
        li1: 'Placera Hemcentralen nära dörrlåset.',
        li2: 'Ta av batteriluckan och ta ut batterierna.',
        li3: 'Sätt i modulen enligt låsets manual.',
        li4: 'Sätt tillbaka batterierna och stäng luckan.',
        li5: 'Väck knappsatsen och ange masterkoden enligt låsets manual.',
        li6: 'Välj menyn för integration enligt låsets manual.',
        li7: 'Vänta tills låset bekräftar integrationen.',
        li8: 'Vänta tills appen visar att dörrlåset är anslutet.',
        li9: 'Testa dörrlåset med dörren öppen.',
      },
    },
  },
  yaleDoormanUnknown: {
    displayName: 'Yale Doorman',
  },
};
