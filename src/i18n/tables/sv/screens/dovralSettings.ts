import type { dovralSettings as english } from '../../en/screens/dovralSettings';
import type { Some } from '../../types';

export const dovralSettings: Some<typeof english> = {
  deviceName: 'Enhetens namn',
  roomLabel: 'Rum',
  addRoom: 'Lägg till rum',
  deviceTypeLabel: 'Typ av enhet',
  removeDevice: 'Ta bort enhet',
  highThresholdLabel: 'Övre gräns',
  lowThresholdLabel: 'Nedre gräns',
  lowPeriodsAllowed: 'Tillåtna perioder utan förbrukning',
  menuTitle: 'Förbrukningsvarning',
  timerLabel: 'Rapportera efter',
  pickerHeaderTextIOS: 'Välj antal timmar',
  itemLabel: 'timmar',
  selectedHoursValueLabel: '%{value} timmar',
  information: {
    content:
      'DOVRAL smartkontakt från Calbrok Products övervakar elektrisk utrustning som frysar och kylskåp.\n\nVid strömavbrott eller fel på de apparater som du har anslutit till ström via DOVRAL får du en varning om ingen strömförbrukning registreras.\nVarningar kan ges efter ungefär 4, 6, 8 eller 10 timmar, beroende på ansluten enhet och vald rapporttid.\nSmartkontakten varnar dig också om den saknar ström eller har förlorat anslutningen till Hemcentralen.',
    title: 'Om smartkontakten',
  },
};
