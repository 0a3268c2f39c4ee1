import { type FeatureSchema, reports, takes } from './features';
import { DeviceVendor } from './vendors';

const text = { type: 'string' } as const;
const features: FeatureSchema = {
  connection: reports('source'),
  wlan: {
    actions: { set: { params: { ssid: text, password: text, encryption: text }, private: false } },
    states: ['list', 'configuration'],
  },
  status: reports('firmwareVersion', 'firmwareUpdate', 'sabotage'),
  scan: {
    actions: {
      turnOn: { params: { deviceModelId: { ...text, optional: true } }, private: false },
      turnOff: takes.nothing,
    },
    states: [],
  },
};

export const develcoGatewayModelId = '744d57fe-6f71-4d6c-ad09-51dbc1b3feac';
export const gateways = [
  {
    id: develcoGatewayModelId,
    name: 'develco-gateway',
    vendor: DeviceVendor.DEVELCO,
    driver: 'develco',
    type: 'develco-gateway',
    features,
  },
] as const;
export type GatewayModelRecord = (typeof gateways)[number];
export const gatewayModelsById: Readonly<Record<string, GatewayModelRecord | undefined>> = {
  [develcoGatewayModelId]: gateways[0],
};
