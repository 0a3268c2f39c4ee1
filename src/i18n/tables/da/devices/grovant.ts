/*
 * Provides the Danish texts for four Grovant lock entries, three with guides and one with just a
 * display name. Guides are split into pairing pages and an installation part, and the keys follow
 * a type derived from the English table. The strings carry their own layout and variables: line
 * breaks, <b>, <u> and <link> tags, and %{appName} or %{modelName} tokens. Nothing is substituted
 * or rendered here, so tokens and tags have to survive translation unchanged. The order of the
 * steps matters to the user, because a lock fitted or paired in the wrong order can shut them out.
 */
import type { grovant as english } from '../../en/devices/grovant';
import type { Some } from '../../types';

/**
 * grovantDoorLock writes "GrovantCode V2" straight into its guide and link texts, while the two
 * touch models use %{modelName}; renaming the first means editing those strings as well. Manual
 * links exist as plain text and again inside <link> tags, so change both. The place of
 * confirmationMessage differs: inside page0 for grovantDoorLock, directly under pairingInstruction
 * for the touch models. The pairing pages of grovantFingerTouch start at page1, and its 15-minute
 * delayInfo is repeated in three places. Its master fingerprint, like the new master code of
 * grovantCodeTouch, has to be in place before pairing starts.
 */
export const grovant: Some<typeof english> = {
  grovantDoorLock: {
    displayName: 'GrovantCode V2',
    pairingInstruction: {
      page0: {
        paragraph1: 'Montér dørlåsen, før du forbinder den til Gatewayen.',
        paragraph2:
          'Hold altid en anden indgang åben, mens du installerer modulet, så du ikke risikerer at låse dig ude.',
        important: 'VIGTIGT!',
        paragraph3:
          'De første to koder, der tilføjes fra appen, bliver masterkoder, og brugerne med disse koder kan ikke fjernes.',
        paragraph4: 'Giv disse to koder til personer, som altid skal have adgang til dit hjem.',
        confirmationMessage: 'Bekræft',
        paragraph1New: 'Montér dørlåsen, og kontrollér, at den virker, før du forbinder den til Gatewayen.',
      },
      page1: {
        advice: 'Hold døren åben, til låsen er tilsluttet.',
        li1: 'Tag dørlåsens batteridæksel af.',
        li2: 'Tag batterierne ud.',
        li3: 'Indsæt modulet som vist i låsens manual.',
        li4: 'Sæt batterierne i igen, og luk dækslet.',
        advice2:
          'Tag batterierne ud af dørlåsen, FØR du indsætter modulet, og hold døren åben, til låsen er tilsluttet.',
        important: 'VIGTIGT!',
        li5: 'Tag batteridækslet af, og tag batterierne ud.',
        li6: 'Indsæt modulet som vist i låsens manual.',
        li7: 'Sæt batterierne i igen, og luk dækslet.',
        paragraph1: 'Modulet søger nu automatisk efter Gatewayen i op til 4 minutter.',
      },
      page2: {
        paragraph1: 'Vent, til appen viser, at dørlåsen er tilsluttet.',
        paragraph2: 'Test dørlåsen med døren åben.',
      },
    },
    installationGuide: {
      paragraph1: 'Se, hvordan du monterer dørlåsen:',
      paragraph2:
        'Gå til "Tilføj enhed" i appen, vælg GrovantCode V2, og følg parringsvejledningen. Gatewayen står automatisk i parringstilstand.',
      paragraph3: 'Har du problemer med at integrere dørlåsen? Se integrationsvideoen.',
      paragraph4: 'Har du stadig problemer, venligst kontakt %{appName} Support.',
      installationManualLink: 'GrovantCode V2 installationsmanual',
      installationManualLinkWithTags: '<link>GrovantCode V2 installationsmanual</link>',
    },
  },
  grovantCodeTouch: {
    displayName: 'Grovant Code Touch',
    pairingInstruction: {
      page1: {
        advice: 'Hold døren åben, til dørlåsen er tilsluttet.',
        li1: 'Tag batteridækslet på dørlåsens inderside af.',
        moduleConnectionInfo:
          'Modulet søger nu automatisk efter Gatewayen. Vent, til appen viser, at dørlåsen er tilsluttet.',
        li2: 'Tag batterierne ud.',
        li3: 'Indsæt modulet som vist i låsens manual.',
        li4: 'Sæt batterierne i igen, og luk dækslet.',
      },
      page0: {
        paragraph1:
          'Sørg for altid at have en anden indgang åben, når du installerer modulet, så du ikke risikerer at låse dig ude, hvis noget går galt undervejs.\nDørlåsens masterkode skal ændres, <u>før</u> du begynder at parre den med Gatewayen.',
        important: 'VIGTIGT!',
        paragraph2: 'Sådan ændrer du masterkoden:',
        li1: 'Hold døren åben.',
        paragraph3: 'Opbevar masterkoden et sikkert sted. Du skal bruge den for at ændre dørlåsens indstillinger.',
        li2: 'Find den nuværende masterkode i låsens manual.',
        li3: 'Væk dørlåsens tastatur.',
        li4: 'Åbn menuen for masterkoden som beskrevet i låsens manual.',
        li5: 'Indtast den nuværende masterkode.',
        li6: 'Indtast den nye masterkode, og bekræft den.',
        li7: 'Test den nye masterkode med døren åben.',
      },
      confirmationMessage: 'Jeg har ændret masterkoden.',
    },
    installationGuide: {
      installationManualLink: '%{modelName} installationsmanual',
      paragraph1: 'Se, hvordan du monterer dørlåsen:',
      paragraph2:
        'Vælg "Tilføj enhed" på siden "Enheder", vælg derefter %{modelName}, og følg parringsvejledningen. Gatewayen sættes automatisk i parringstilstand, når den er klar.',
      paragraph3: 'Har du problemer med at integrere %{modelName}? Se integrationsvideoen.',
      paragraph4: 'Har du stadig problemer, så kontakt venligst %{appName} Support.',
      installationManualLinkWithTags: '<link>%{modelName} installationsmanual</link>',
    },
  },
  grovantFingerTouch: {
    displayName: 'Grovant Finger Touch',
    installationGuide: {
      installationManualLink: '%{modelName} installationsmanual',
      paragraph1: 'Se, hvordan du monterer dørlåsen:',
      paragraph2:
        'Vælg "Tilføj enhed" på siden "Enheder", vælg derefter %{modelName}, og følg parringsvejledningen. Gatewayen sættes automatisk i parringstilstand, når den er klar.',
      paragraph3: 'Har du problemer med at integrere %{modelName}? Se integrationsvideoen.',
      paragraph4: 'Har du stadig problemer, så kontakt venligst %{appName} Support.',
      delayInfo: '<b>Bemærk:</b>\nVENT OP TIL 15 MINUTTER, FØR DU TILFØJER ADGANGE.',
      installationManualLinkWithTags: '<link>%{modelName} installationsmanual</link>',
    },
    pairingInstruction: {
      page1: {
        delayInfo: '<b>Bemærk:</b>\nVENT OP TIL 15 MINUTTER, FØR DU TILFØJER ADGANGE.',
        paragraph1:
          'Der skal tilføjes et masterfingeraftryk på dørlåsen, før du begynder at parre den med Gatewayen. Sådan gør du:',
        li1: 'Hold døren åben.',
        li2: 'Væk dørlåsens tastatur.',
        li3: 'Indtast masterkoden som beskrevet i låsens manual.',
        li4: 'Vælg menuen for at tilføje et masterfingeraftryk.',
        li5: 'Hold fingeren på læseren, til låsen bekræfter fingeraftrykket. Gentag, hvis låsen beder om det.',
        li6: 'Test fingeraftrykket med døren åben.',
        important: 'VIGTIGT!',
      },
      confirmationMessage: 'Jeg har tilføjet et masterfingeraftryk',
      page2: {
        delayInfo: '<b>Bemærk:</b>\nVENT OP TIL 15 MINUTTER, FØR DU TILFØJER ADGANGE.',
      },
    },
    installationGuides: {
      page0: {
        link: 'Installationsmanual',
      },
    },
  },
  grovantCode: {
    displayName: 'Code',
  },
};
