import { DeviceStatusSwitch } from '#/components/DeviceStatusSwitch';
import { Menu } from '#/components/Menu';

export const SceneStatusItem = ({ enabled, onChange }: { enabled?: boolean; onChange: (on: boolean) => void }) => (
  <Menu.Item label="Status">
    <DeviceStatusSwitch value={enabled} onChange={onChange} />
  </Menu.Item>
);
