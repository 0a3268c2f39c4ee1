/*
 * Contains the Danish texts for two IKEA Trådfri bulbs, GU10 and E27, and a bare display name for
 * an unknown bulb model. Each of the two bulbs has an installation guide and a pairing instruction
 * that share most of their wording. The guide also keeps steps directly beside its pages, so one
 * sentence can sit at several paths. The strings are separate literals with no shared constant,
 * which means an edit at one path leaves the copies as they were.
 */
import type { ikea as english } from '../../en/devices/ikea';
import type { Some } from '../../types';

/**
 * The two bulbs differ only in displayName and in li2: GU10 is turned until it locks, E27 is
 * screwed in. That li2 text appears three times per bulb: directly in the guide, in the guide's
 * page0 and in the pairing page0. A step key means little without its page, since li5 on page0
 * tells the user to open "Tilføj enhed" while li5 on page1 says the Gateway is already searching.
 * The steps let the old bulb cool before it is touched and keep the lamp switched on during the
 * search, because the bulb needs power to connect.
 */
export const ikea: Some<typeof english> = {
  IKEATradfriGU10: {
    displayName: 'Lyspære Trådfri GU10',
    installationGuide: {
      li1: 'Sluk lampen, og lad den gamle pære køle af.',
      li2: 'Sæt lyspæren i, og drej den, til den låser.',
      'li3:': 'Tænd lampen.',
      li4: 'Hold Gatewayen i nærheden af lampen, mens du forbinder lyspæren.',
      li5: 'Gå til "Tilføj enhed" i appen, og vælg lyspæren. Gatewayen står nu automatisk i parringstilstand.',
      li6: 'Vent, til appen viser, at lyspæren er tilsluttet.',
      page0: {
        li1: 'Sluk lampen, og lad den gamle pære køle af.',
        li2: 'Sæt lyspæren i, og drej den, til den låser.',
        li3: 'Tænd lampen.',
        li4: 'Hold Gatewayen i nærheden af lampen, mens du forbinder lyspæren.',
        li5: 'Gå til "Tilføj enhed" i appen, og vælg lyspæren. Gatewayen står nu automatisk i parringstilstand.',
        li6: 'Vent, til appen viser, at lyspæren er tilsluttet.',
      },
      page1: {
        li5: 'Gatewayen søger nu efter lyspæren. Lad lampen være tændt.',
        li6: 'Vent, til appen viser, at lyspæren er tilsluttet.',
        li7: 'Hvis lyspæren ikke bliver tilsluttet, skal du nulstille den som beskrevet i producentens manual og prøve igen.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Sæt lyspæren i, og tænd lampen.',
        li1: 'Sluk lampen, og lad den gamle pære køle af.',
        li2: 'Sæt lyspæren i, og drej den, til den låser.',
        li3: 'Tænd lampen.',
        li4: 'Hold Gatewayen i nærheden af lampen, mens du forbinder lyspæren.',
        li5: 'Gå til "Tilføj enhed" i appen, og vælg lyspæren. Gatewayen står nu automatisk i parringstilstand.',
      },
      page1: {
        description: 'Forbind lyspæren til Gatewayen.',
        li5: 'Gatewayen søger nu efter lyspæren. Lad lampen være tændt.',
        li6: 'Vent, til appen viser, at lyspæren er tilsluttet.',
        li7: 'Hvis lyspæren ikke bliver tilsluttet, skal du nulstille den som beskrevet i producentens manual og prøve igen.',
      },
    },
  },
  IKEATradfriE27: {
    displayName: 'Lyspære Trådfri E27',
    installationGuide: {
      li1: 'Sluk lampen, og lad den gamle pære køle af.',
      li2: 'Skru lyspæren i.',
      'li3:': 'Tænd lampen.',
      li4: 'Hold Gatewayen i nærheden af lampen, mens du forbinder lyspæren.',
      li5: 'Gå til "Tilføj enhed" i appen, og vælg lyspæren. Gatewayen står nu automatisk i parringstilstand.',
      li6: 'Vent, til appen viser, at lyspæren er tilsluttet.',
      page0: {
        li1: 'Sluk lampen, og lad den gamle pære køle af.',
        li2: 'Skru lyspæren i.',
        li3: 'Tænd lampen.',
        li4: 'Hold Gatewayen i nærheden af lampen, mens du forbinder lyspæren.',
        li5: 'Gå til "Tilføj enhed" i appen, og vælg lyspæren. Gatewayen står nu automatisk i parringstilstand.',
        li6: 'Vent, til appen viser, at lyspæren er tilsluttet.',
      },
      page1: {
        li5: 'Gatewayen søger nu efter lyspæren. Lad lampen være tændt.',
        li6: 'Vent, til appen viser, at lyspæren er tilsluttet.',
        li7: 'Hvis lyspæren ikke bliver tilsluttet, skal du nulstille den som beskrevet i producentens manual og prøve igen.',
      },
    },
    pairingInstruction: {
      page0: {
        description: 'Sæt lyspæren i, og tænd lampen.',
        li1: 'Sluk lampen, og lad den gamle pære køle af.',
        li2: 'Skru lyspæren i.',
        li3: 'Tænd lampen.',
        li4: 'Hold Gatewayen i nærheden af lampen, mens du forbinder lyspæren.',
        li5: 'Gå til "Tilføj enhed" i appen, og vælg lyspæren. Gatewayen står nu automatisk i parringstilstand.',
      },
      page1: {
        description: 'Forbind lyspæren til Gatewayen.',
        li5: 'Gatewayen søger nu efter lyspæren. Lad lampen være tændt.',
        li6: 'Vent, til appen viser, at lyspæren er tilsluttet.',
        li7: 'Hvis lyspæren ikke bliver tilsluttet, skal du nulstille den som beskrevet i producentens manual og prøve igen.',
      },
    },
  },
  IKEAUnknownBulbModel: {
    displayName: 'Lyspære',
  },
};
