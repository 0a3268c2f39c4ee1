import type { ioModule as english } from '../../en/screens/ioModule';
import type { Some } from '../../types';

export const ioModule: Some<typeof english> = {
  settings: {
    network: {
      excellent: 'Excelente',
      veryGood: 'Muy buena',
      good: 'Buena',
      poor: 'Mala',
      noSignal: 'Sin señal',
    },
    networkLinkStrength: 'Intensidad de la señal',
    connectedToDevice: 'Conectado a: %{serialNumber}',
  },
  advancedSettings: {
    information: {
      headerTitle: 'Entradas y salidas',
      description:
        'El módulo IO tiene 4 entradas y 2 salidas. Las entradas reciben señales de los dispositivos conectados y las salidas controlan los dispositivos conectados.',
      inputs: {
        title: 'Entradas',
        message:
          'Las 4 entradas informan al sistema de si están abiertas o cerradas. Según este estado, cada entrada también puede controlar los dispositivos de salida.',
      },
      alarmZone: {
        title: 'Zona de alarma',
        message:
          'La 4.ª entrada se puede definir como zona de alarma, con el tipo de alarma que prefieras según la unidad que quieras supervisar. Cuando la función de alarma está activada, se muestra un icono (campana de alarma) junto a la entrada 4 en la lista de entradas de Ajustes avanzados.',
      },
      outputs: {
        title: 'Salidas',
        message:
          'Los dispositivos de salida se pueden controlar desde el panel y desde los ajustes del dispositivo, así como mediante los dispositivos de entrada según su estado. Puedes elegir entre 3 tipos de botón (encender/apagar, abrir/cerrar y bloquear/desbloquear) para controlar el dispositivo. Además, puedes establecer la duración del pulso de cada salida o definirlas como normalmente abiertas (NO) o normalmente cerradas (NC).',
      },
    },
    input: 'Entrada %{input}',
    inputs: 'Entradas',
    outputs: 'Salidas',
    output: 'Salida %{output}',
    open: 'Abierto',
    closed: 'Cerrado',
    deviceOffline: 'El dispositivo está sin conexión',
    inputDefinition: {
      defaultInputName: 'Entrada %{number}',
      screenTitle: 'Ajustes de la entrada',
      nameInput: 'Nombre de la entrada',
      outputsControlSectionTitle: 'Control de salidas',
      controlOutput: 'Controlar salida %{number}',
      reversePolarity: 'Polaridad inversa',
      alarmZone: 'Zona de alarma',
      alarmSettingsSectionTitle: 'Ajustes de alarma',
      warnings: {
        canNotChangeReversePolarityWithAlarmZone:
          'No se pueden cambiar la polaridad inversa y la zona de alarma al mismo tiempo.',
        canNotChangeAlarmZoneWhenInputIsActive: 'No se puede cambiar la zona de alarma cuando la entrada está activa.',
        canNotChangeAlarmZoneWithReversePolarity:
          'No se pueden cambiar la zona de alarma y la polaridad inversa al mismo tiempo.',
      },
    },
    outputDefinition: {
      screenTitle: 'Ajustes de la salida',
      nameInput: 'Nombre de la salida',
      timeConfiguration: 'Configuración del tiempo',
      configureOnTime: 'Configurar por pulso',
      setONTime: 'Tiempo de encendido',
      noNcLabel: 'NO/NC',
      buttonTypeInformationSection: 'Ajustes del botón',
      buttonTypeAndRelayOnStateTitle: 'Tipo de botón y estado del relé',
      buttonTypeAndRelayOnStateDescription: 'Elige cómo se muestra y se controla la salida en la aplicación.',
      buttonTypeTitle: 'Tipo de botón',
      buttonTypeDescription:
        'Elige el botón que mejor se adapte al dispositivo conectado: SÍ/NO, BLOQUEAR/DESBLOQUEAR o ABRIR/CERRAR.',
      relayOnStateTitle: 'Estado con el relé apagado',
      relayOnStateDescription:
        'Elige qué estado debe mostrar el botón cuando el relé está apagado. Cuando el relé está encendido, el botón muestra el estado contrario.',
      buttonTypePressableItem: 'Tipo de botón',
      relayOnStatePressableItem: 'Estado con el relé apagado',
      defaultOutputName: 'Salida %{number}',
      buttonTypePressableLabel: {
        onOff: 'SÍ/NO',
        lock: 'BLOQUEAR/DESBLOQUEAR',
      },
      relayState: {
        on: 'SÍ',
        off: 'NO',
        lock: 'BLOQUEADO',
        unlock: 'DESBLOQUEADO',
        open: 'ABIERTO',
        close: 'CERRADO',
      },
      buttonType: {
        onOff: 'SÍ/NO',
        lockUnlock: 'BLOQUEAR/DESBLOQUEAR',
        openClose: 'ABRIR/CERRAR',
      },
      confOnTime: {
        m: '%{value} minutos',
        s: '%{value} segundos',
        ms: '%{value} milisegundos',
      },
      warnings: {
        outputControlledByInput: 'No se puede cambiar el valor de la salida si la controla una entrada',
      },
    },
    onTimeSettings: {
      screenTitle: 'Establecer tiempo de encendido',
      onTimeTitle: 'Tiempo de encendido',
      onTimeDescription: 'Selecciona cuánto tiempo debe permanecer encendida la salida antes de volver a apagarse.',
      amountSelectFieldLabel: 'Valor',
      unitSelectFieldLabel: 'Unidad',
      miliseconds: 'Milisegundos',
      seconds: 'Segundos',
      minutes: 'Minutos',
    },
  },
};
