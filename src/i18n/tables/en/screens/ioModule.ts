export const ioModule = {
  settings: {
    network: {
      excellent: 'Excellent',
      veryGood: 'Very good',
      good: 'Good',
      poor: 'Poor',
      noSignal: 'No signal',
    },
    networkLinkStrength: 'Signal strength',
    connectedToDevice: 'Connected to: %{serialNumber}',
  },
  advancedSettings: {
    information: {
      headerTitle: 'Inputs and outputs',
      description:
        'The IO module has 4 inputs and 2 outputs. The inputs receive signals from connected devices, and the outputs control connected devices.',
      inputs: {
        title: 'Inputs',
        message:
          'All 4 inputs provide the system with information if they are in open or closed state. Based on this state you can also have the individual inputs control the output devices.',
      },
      alarmZone: {
        title: 'Alarm zone',
        message:
          'The 4th input can be defined as an alarm zone where the alarm type is set according to your own wishes based on the unit you want monitored. Enabling the alarm functionality is indicated with an icon (alarm bell) next to input 4 in the input list below Advanced settings.',
      },
      outputs: {
        title: 'Outputs',
        message:
          'Output devices can be controlled from the dashboard and from device settings, as well as via the input devices based on their state. You can choose between 3 types of buttons (on/off, open/close and lock/unlock) to control the device. In addition, you can set the desired pulse time per. output or have them as normally open (no) or normally closed (nc).',
      },
    },
    input: 'Input %{input}',
    inputs: 'Inputs',
    outputs: 'Outputs',
    output: 'Output %{output}',
    open: 'Open',
    closed: 'Closed',
    deviceOffline: 'Device is offline',
    inputDefinition: {
      defaultInputName: 'Input %{number}',
      screenTitle: 'Input settings',
      nameInput: 'Input name',
      outputsControlSectionTitle: 'Output control',
      controlOutput: 'Control output %{number}',
      reversePolarity: 'Reverse Polarity',
      alarmZone: 'Alarm Zone',
      alarmSettingsSectionTitle: 'Alarm settings',
      warnings: {
        canNotChangeReversePolarityWithAlarmZone: 'Can not change Reverse Polarity and Alarm Zone at the same time.',
        canNotChangeAlarmZoneWhenInputIsActive: 'Can not change Alarm Zone when input is active.',
        canNotChangeAlarmZoneWithReversePolarity: 'Can not change Alarm Zone and Reverse Polarity at the same time.',
      },
    },
    outputDefinition: {
      screenTitle: 'Output settings',
      nameInput: 'Output name',
      timeConfiguration: 'Time configuration',
      configureOnTime: 'Configure on pulse',
      setONTime: 'Set ON Time',
      noNcLabel: 'NO/NC',
      buttonTypeInformationSection: 'Button settings',
      buttonTypeAndRelayOnStateTitle: 'Button type and relay state',
      buttonTypeAndRelayOnStateDescription: 'Choose how the output is shown and controlled in the app.',
      buttonTypeTitle: 'Button type',
      buttonTypeDescription: 'Choose the button that fits the connected device: ON/OFF, LOCK/UNLOCK or OPEN/CLOSE.',
      relayOnStateTitle: 'State when relay is off',
      relayOnStateDescription:
        'Choose which state the button should show when the relay is off. When the relay is on, the button shows the opposite state.',
      buttonTypePressableItem: 'Button type',
      relayOnStatePressableItem: 'State when relay is off',
      defaultOutputName: 'Output %{number}',
      buttonTypePressableLabel: {
        onOff: 'ON/OFF',
        lock: 'LOCK/UNLOCK',
      },
      relayState: {
        on: 'ON',
        off: 'OFF',
        lock: 'LOCKED',
        unlock: 'UNLOCKED',
        open: 'OPEN',
        close: 'CLOSED',
      },
      buttonType: {
        onOff: 'ON/OFF',
        lockUnlock: 'LOCK/UNLOCK',
        openClose: 'OPEN/CLOSE',
      },
      confOnTime: {
        m: '%{value} minutes',
        s: '%{value} seconds',
        ms: '%{value} milliseconds',
      },
      warnings: {
        outputControlledByInput: 'Can not change output value if it is controlled by input',
      },
    },
    onTimeSettings: {
      screenTitle: 'Set ON Time',
      onTimeTitle: 'ON Time',
      onTimeDescription: 'Select how long the output should stay on before it turns off again.',
      amountSelectFieldLabel: 'Value',
      unitSelectFieldLabel: 'Unit',
      miliseconds: 'Milliseconds',
      seconds: 'Seconds',
      minutes: 'Minutes',
    },
  },
};
