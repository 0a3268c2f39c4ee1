import type { ComponentProps } from 'react';
import { FontelloIcon } from '#/components/Icon/AppIcon';
import { DeviceIcon, deviceCatalog } from '#/Devices/catalog';

export type DeviceTypeIconProps = Omit<ComponentProps<typeof FontelloIcon>, 'name'> & { model?: string };

export const DeviceTypeIcon = ({ model = '', ...rest }: DeviceTypeIconProps) => (
  <FontelloIcon {...rest} name={deviceCatalog[model]?.icon ?? DeviceIcon.UNKNOWN_DEVICE} />
);
