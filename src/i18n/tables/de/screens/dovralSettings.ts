/*
 * Contains the German text for the settings of a smart plug that warns when a connected appliance
 * stops drawing power, including the threshold labels, the hour picker and a longer help text.
 */
import type { dovralSettings as english } from '../../en/screens/dovralSettings';
import type { Some } from '../../types';

/**
 * `selectedHoursValueLabel` includes the unit, so a value of 6 gives "6 Stunden", whereas
 * `itemLabel` is the bare unit. The unit is always plural, which fits the 4, 6, 8 and 10 hours
 * named in `content`; if those choices change, that sentence must change too. The `\n` sequences
 * in `content` are its paragraph breaks.
 */
export const dovralSettings: Some<typeof english> = {
  deviceName: 'Gerätename',
  roomLabel: 'Raum',
  addRoom: 'Raum hinzufügen',
  deviceTypeLabel: 'Geräteart',
  removeDevice: 'Gerät löschen',
  highThresholdLabel: 'Obere Grenze',
  lowThresholdLabel: 'Untere Grenze',
  lowPeriodsAllowed: 'Zulässige Zeiten ohne Verbrauch',
  menuTitle: 'Verbrauchswarnung',
  timerLabel: 'Melden nach',
  pickerHeaderTextIOS: 'Anzahl der Stunden auswählen',
  itemLabel: 'Stunden',
  selectedHoursValueLabel: '%{value} Stunden',
  information: {
    content:
      'Der DOVRAL Smart-Stecker von Calbrok Products überwacht elektrische Geräte wie Gefrier- und Kühlschränke.\n\nBei einem Stromausfall oder einer Störung der über DOVRAL angeschlossenen Geräte werden Sie gewarnt, wenn kein Stromverbrauch erkannt wird.\nWarnungen sind je nach angeschlossenem Gerät und gewählter Meldezeit nach ca. 4, 6, 8 oder 10 Stunden möglich.\nDer DOVRAL Smart-Stecker warnt Sie auch, wenn er keinen Strom hat oder die Verbindung zur Zentraleinheit verloren hat.',
    title: 'Über den Smart-Stecker',
  },
};
