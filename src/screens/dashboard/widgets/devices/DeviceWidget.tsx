import { DeviceTypeIcon } from '#/components/DeviceTypeIcon';
import { Colors } from '#/components/theme/colors';
import { deviceMarks } from '#/components/theme/marks';
import { useTexts } from '#/core/i18n';
import { getDeviceIconColor } from '#/core/utils/devices';
import type { DeviceRecord } from '#/homes/records';
import type { DeviceProps, DoorAddress, FrameProps } from '../../pages/descriptors';
import { WIDGET_ICON_SIZE } from '../metrics';
import { Caption, Foot, Status } from '../parts';
import { IconContainer, Widget, type WidgetProps, WidgetTitle } from '../Widget';
import { SetupOverlay } from './SetupOverlay';

type Device = DeviceRecord & { displayName?: string };
export type DeviceTileProps = FrameProps & Omit<DeviceProps, 'widget'> & { device?: Device };

export const formatAddress = ({ street, number, streetNumber }: DoorAddress) =>
  [street, number ?? streetNumber].filter(Boolean).join(' ');

/** The base of every device's tile. Shows its children only while the device is online. */
export function DeviceWidget({
  device,
  name,
  address,
  children,
  ...frame
}: WidgetProps & DeviceTileProps & { name?: string }) {
  const t = useTexts();
  const color = getDeviceIconColor(device?.online ? 'ONLINE' : 'OFFLINE', deviceMarks);
  return (
    <Widget {...frame} overlay={<SetupOverlay percentage={device?.configProgressPercentage ?? 100} />}>
      <IconContainer>
        <DeviceTypeIcon model={device?.modelId} size={WIDGET_ICON_SIZE} color={color} />
      </IconContainer>
      <WidgetTitle>{name ?? device?.displayName}</WidgetTitle>
      {address && <Caption>{formatAddress(address)}</Caption>}
      {device?.online ? (
        children
      ) : (
        <Foot>
          <Status color={Colors.widgetStatusOffline}>{t('offline')}</Status>
        </Foot>
      )}
    </Widget>
  );
}
