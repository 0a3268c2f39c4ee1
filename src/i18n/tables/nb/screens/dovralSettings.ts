import type { dovralSettings as english } from '../../en/screens/dovralSettings';
import type { Full } from '../../types';

export const dovralSettings: Full<typeof english> = {
  deviceName: 'Enhetens navn',
  roomLabel: 'Rom',
  addRoom: 'Legg til rom',
  deviceTypeLabel: 'Type enhet',
  removeDevice: 'Slett enhet',
  highThresholdLabel: 'Øvre grense',
  lowThresholdLabel: 'Nedre grense',
  lowPeriodsAllowed: 'Tillatte perioder uten strømtrekk',
  menuTitle: 'Forbruksvarsel',
  timerLabel: 'Varsle etter',
  pickerHeaderTextIOS: 'Velg antall timer',
  itemLabel: 'Timer',
  selectedHoursValueLabel: 'timer %{value}',
  information: {
    content:
      "Calbrok Products' DOVRAL smart plug overvåker elektrisk utstyr som frysere og kjøleskap.\n\nDersom strømbrudd eller funksjonsfeil på apparatene du har koblet til strøm ved bruk av DOVRAL oppstår, vil du bli varslet ved manglende strømforbruk.\nVarsler kan gis fra omtrent 4, 6, 8 eller 10 timer, avhengig av tilkoblet enhet og valgt rapporttid. \nDOVRAL smart plug vil også varsle deg om pluggen mangler strøm eller har mistet forbindelse med hjemmesentralen.",
    title: 'Om smartpluggen',
  },
};
