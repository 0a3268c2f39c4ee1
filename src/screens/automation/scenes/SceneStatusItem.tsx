import { DeviceStatusSwitch } from '#/components/DeviceStatusSwitch';
import { Menu } from '#/components/Menu';

type Props = { deviceName?: string; enabled?: boolean; onChange: (on: boolean) => void };

export const SceneStatusItem = ({ deviceName, enabled, onChange }: Props) => (
  <Menu.Item label="Status">
    <DeviceStatusSwitch subject={deviceName} value={enabled} onChange={onChange} />
  </Menu.Item>
);
