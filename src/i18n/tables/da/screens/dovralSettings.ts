/*
 * Danish wording for the settings of a smart plug that warns when connected equipment stops using
 * power, covering thresholds, the delay before a warning and an explanatory text.
 */
import type { dovralSettings as english } from '../../en/screens/dovralSettings';
import type { Some } from '../../types';

/**
 * selectedHoursValueLabel includes the unit, so value 6 gives "6 timer", while itemLabel is the
 * unit alone. The 4, 6, 8 and 10 hours in the information text are written out by hand and do not
 * follow a change in the selectable delays.
 */
export const dovralSettings: Some<typeof english> = {
  deviceName: 'Enhedens navn',
  roomLabel: 'Rum',
  addRoom: 'Tilføj rum',
  deviceTypeLabel: 'Enhedstype',
  removeDevice: 'Slet enhed',
  highThresholdLabel: 'Øvre grænse',
  lowThresholdLabel: 'Nedre grænse',
  lowPeriodsAllowed: 'Tilladte perioder uden forbrug',
  menuTitle: 'Forbrugsadvarsel',
  timerLabel: 'Giv besked efter',
  pickerHeaderTextIOS: 'Vælg antal timer',
  itemLabel: 'timer',
  selectedHoursValueLabel: '%{value} timer',
  information: {
    content:
      "Calbrok Products' DOVRAL Smart-kontakt overvåger elektrisk udstyr som frysere og køleskabe.\n\nVed strømafbrydelse eller fejl på de apparater, du har tilsluttet strøm via DOVRAL, får du besked, hvis der ikke registreres noget strømforbrug.\nDu kan få besked efter ca. 4, 6, 8 eller 10 timer, afhængigt af den tilsluttede enhed og den valgte tid.\nDOVRAL Smart-kontakten giver dig også besked, hvis den mangler strøm eller har mistet forbindelsen til Gatewayen.",
    title: 'Om Smart-kontakten',
  },
};
