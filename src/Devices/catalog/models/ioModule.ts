import { DeviceAccessMethodType } from '#/core/enums';
import { DeviceModel } from '../deviceModel';
import { type DeviceTypeDefinition, diagnostic, reports, takes } from '../features';
import { DeviceVendor } from '../vendors';

const output = {
  actions: { onoff: takes.boolean, confontime: takes.number, confoffwaittime: takes.number },
  states: ['onoff', 'ontime', 'offwaittime', 'confontime', 'confoffwaittime'],
};

const input = {
  actions: {
    reversepolarity: takes.boolean,
    controloutput1: takes.boolean,
    controloutput2: takes.boolean,
    iasactivation: takes.text,
  },
  states: ['input', 'reversepolarity', 'controloutput1', 'controloutput2', 'iasactivation'],
};

const alarm = reports('alarm');

/** Modules that join wired equipment. */
export const ioModule = {
  iomodule: {
    features: {
      output1: output,
      output2: output,
      input1: input,
      alarm1: alarm,
      input2: input,
      alarm2: alarm,
      input3: input,
      alarm3: alarm,
      input4: input,
      alarm4: alarm,
      power: reports('dc', 'usb'),
      diagnostic,
    },
    models: [
      [
        DeviceModel.DIOZB110_IO_MODULE_DEVELCO,
        'DIOZB-110',
        'Digital IO module',
        DeviceVendor.DEVELCO,
        { accessMethodType: [DeviceAccessMethodType.COMMAND] },
      ],
      [
        DeviceModel.IOMZB110_IO_MODULE_DEVELCO,
        'IOMZB-110',
        'Digital IO module',
        DeviceVendor.DEVELCO,
        { accessMethodType: [DeviceAccessMethodType.COMMAND] },
      ],
      [
        '867e15d1-c84d-4bdf-950f-b3075db6b117',
        'DIOZB-110',
        'Digital IO module',
        DeviceVendor.FRIENT,
        { accessMethodType: [DeviceAccessMethodType.COMMAND] },
      ],
      [
        DeviceModel.IOMZB110_IO_MODULE_FRIENT,
        'IOMZB-110',
        'Digital IO module',
        DeviceVendor.FRIENT,
        { accessMethodType: [DeviceAccessMethodType.COMMAND] },
      ],
    ],
  },
} as const satisfies Record<string, DeviceTypeDefinition>;
