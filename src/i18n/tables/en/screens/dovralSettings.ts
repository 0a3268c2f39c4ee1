/**
 * Words the settings of a smart plug that reports missing power consumption, including its limits,
 * allowed idle periods and report delay. The delay is counted in hours: a value of 6 turns
 * selectedHoursValueLabel into "6 hours", while itemLabel holds the bare unit. The noun is fixed
 * as plural, so 1 would read "1 hours".
 */
export const dovralSettings = {
  deviceName: 'Device name',
  roomLabel: 'Room',
  addRoom: 'Add room',
  deviceTypeLabel: 'Type of device',
  removeDevice: 'Delete device',
  highThresholdLabel: 'Upper limit',
  lowThresholdLabel: 'Lower limit',
  lowPeriodsAllowed: 'Periods allowed without consumption',
  menuTitle: 'Consumption alert',
  timerLabel: 'Report after',
  pickerHeaderTextIOS: 'Select number of hours',
  itemLabel: 'hours',
  selectedHoursValueLabel: '%{value} hours',
  information: {
    content:
      "Calbrok Products' DOVRAL smart plug monitors electrical equipment such as freezers and refrigerators.\n\nIn case of power cuts or malfunction on the appliances you have connected to electricity by use of DOVRAL, you will be alerted if there is no power consumption detected.\nAlerts can be given from approximately 4, 6, 8 or 10 hours, depending on the connected device and the chosen report time.\nThe DOVRAL smart plug will also alert you if the plug is missing power or has lost the connection with the gateway.",
    title: 'About the smart plug',
  },
};
