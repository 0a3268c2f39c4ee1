import type { develco as english } from '../../en/devices/develco';
import type { Some } from '../../types';

export const develco: Some<typeof english> = {
  develcoHumiditySensor: {
    displayName: 'Sensor de humedad',
  },
};
