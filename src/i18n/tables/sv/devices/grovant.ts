import type { grovant as english } from '../../en/devices/grovant';
import type { Some } from '../../types';

export const grovant: Some<typeof english> = {
  grovantDoorLock: {
    displayName: 'GrovantCode V2',
    pairingInstruction: {
      page0: {
        paragraph1: 'Montera dörrlåset innan du ansluter det till Hemcentralen.',
        paragraph2:
          'Ha alltid en annan ingång öppen medan du installerar modulen, så att du inte riskerar att låsa dig ute.',
        important: 'VIKTIGT!',
        paragraph3:
          'De två första koderna som läggs till från appen blir masterkoder och användarna med dessa koder kan inte tas bort.',
        paragraph4: 'Ge dessa två koder till personer som alltid ska ha åtkomst till ditt hem.',
        confirmationMessage: 'Bekräfta',
        paragraph1New: 'Montera dörrlåset och kontrollera att det fungerar innan du ansluter det till Hemcentralen.',
      },
      page1: {
        advice: 'Håll dörren öppen tills låset är anslutet.',
        li1: 'Ta av dörrlåsets batterilucka.',
        li2: 'Ta ut batterierna.',
        li3: 'Sätt i modulen enligt låsets manual.',
        li4: 'Sätt tillbaka batterierna och stäng luckan.',
        advice2:
          'Ta ut batterierna ur dörrlåset innan du sätter i modulen och håll dörren öppen tills låset är anslutet.',
        important: 'VIKTIGT!',
        li5: 'Ta av batteriluckan och ta ut batterierna.',
        li6: 'Sätt i modulen enligt låsets manual.',
        li7: 'Sätt tillbaka batterierna och stäng luckan.',
        paragraph1: 'Modulen söker nu automatiskt efter ett nätverk att ansluta till i upp till 4 minuter.',
      },
      page2: {
        paragraph1: 'Vänta tills appen visar att dörrlåset är anslutet.',
        paragraph2: 'Testa dörrlåset med dörren öppen.',
      },
    },
    installationGuide: {
      paragraph1: 'Se hur du monterar dörrlåset:',
      paragraph2:
        'Gå till «Lägg till enhet» i appen, välj GrovantCode V2 och följ anslutningsguiden. Hemcentralen är automatiskt i anslutningsläge.',
      paragraph3: 'Har du problem att integrera dörrlåset? Se videon.',
      paragraph4: 'Har du fortfarande problem, vänligen kontakta %{appName} Support.',
      installationManualLink: 'GrovantCode V2 Installationsvägledning',
      installationManualLinkWithTags: '<link>GrovantCode V2 Installationsvägledning</link>',
    },
  },
  grovantCodeTouch: {
    displayName: 'Grovant Code Touch',
    pairingInstruction: {
      page1: {
        advice: 'Håll dörren öppen tills dörrlåset är anslutet.',
        li1: 'Ta av batteriluckan på dörrlåsets insida.',
        moduleConnectionInfo:
          'Modulen söker nu automatiskt efter Hemcentralen. Vänta tills appen visar att dörrlåset är anslutet.',
        li2: 'Ta ut batterierna.',
        li3: 'Sätt i modulen enligt låsets manual.',
        li4: 'Sätt tillbaka batterierna och stäng luckan.',
      },
      page0: {
        paragraph1:
          'Ha alltid en annan ingång öppen när du installerar modulen, så att du inte riskerar att låsa dig ute om något går fel.\nMasterkoden på dörrlåset måste ändras <u>innan</u> du börjar ansluta det till Hemcentralen.',
        important: 'VIKTIGT!',
        paragraph2: 'Så här ändrar du masterkoden:',
        li1: 'Håll dörren öppen.',
        paragraph3: 'Förvara masterkoden på ett säkert ställe. Du behöver den för att ändra dörrlåsets inställningar.',
        li2: 'Den nuvarande masterkoden hittar du i låsets manual.',
        li3: 'Väck knappsatsen på dörrlåset.',
        li4: 'Öppna menyn för masterkoden enligt låsets manual.',
        li5: 'Ange den nuvarande masterkoden.',
        li6: 'Ange den nya masterkoden och bekräfta den.',
        li7: 'Testa den nya masterkoden med dörren öppen.',
      },
      confirmationMessage: 'Jag har ändrat masterkoden.',
    },
    installationGuide: {
      installationManualLink: '%{modelName} Installationsvägledning',
      paragraph1: 'Se hur du monterar dörrlåset:',
      paragraph2:
        'Välj "Lägg till ny enhet" på sidan "Enheter", välj sedan %{modelName} och följ anslutningsguiden. Hemcentralen ställs automatiskt i anslutningsläge när den är redo.',
      paragraph3: 'Har du problem att integrera %{modelName}? Se videon i länken under.',
      paragraph4: 'Har du fortfarande problem, vänligen kontakta %{appName} Support.',
      installationManualLinkWithTags: '<link>%{modelName} Installationsvägledning</link>',
    },
  },
  grovantFingerTouch: {
    displayName: 'Grovant Finger Touch',
    installationGuide: {
      installationManualLink: '%{modelName} Installationsvägledning',
      paragraph1: 'Se hur du monterar dörrlåset:',
      paragraph2:
        'Välj "Lägg till ny enhet" på sidan "Enheter", välj sedan %{modelName} och följ anslutningsguiden. Hemcentralen ställs automatiskt i anslutningsläge när den är redo.',
      paragraph3: 'Har du problem att integrera %{modelName}? Se videon i länken under.',
      paragraph4: 'Har du fortfarande problem, vänligen kontakta %{appName} Support.',
      delayInfo: '<b>Obs!</b>\nVÄNTA UPP TILL 15 MINUTER INNAN DU LÄGGER TILL ÅTKOMSTER.',
      installationManualLinkWithTags: '<link>%{modelName} Installationsvägledning</link>',
    },
    pairingInstruction: {
      page1: {
        delayInfo: '<b>Obs!</b>\nVÄNTA UPP TILL 15 MINUTER INNAN DU LÄGGER TILL ÅTKOMSTER.',
        paragraph1:
          'Ett masterfingeravtryck måste läggas till på dörrlåset innan du börjar ansluta det till Hemcentralen. Gör så här:',
        li1: 'Håll dörren öppen.',
        li2: 'Väck knappsatsen på dörrlåset.',
        li3: 'Ange masterkoden enligt låsets manual.',
        li4: 'Välj menyn för att lägga till ett masterfingeravtryck.',
        li5: 'Håll fingret på läsaren tills låset bekräftar fingeravtrycket. Upprepa om låset ber om det.',
        li6: 'Testa fingeravtrycket med dörren öppen.',
        important: 'VIKTIGT!',
      },
      confirmationMessage: 'Jag har lagt till ett masterfingeravtryck',
      page2: {
        delayInfo: '<b>Obs!</b>\nVÄNTA UPP TILL 15 MINUTER INNAN DU LÄGGER TILL ÅTKOMSTER.',
      },
    },
    installationGuides: {
      page0: {
        link: 'Installationsvägledning',
      },
    },
  },
  grovantCode: {
    displayName: 'Code',
  },
};
