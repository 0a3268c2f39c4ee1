import { Menu } from '#/components/Menu';
import { useFormats } from '#/core/utils/formatters/useFormats';
import { useLocation } from '#/homes/hooks';

type Props = { label: string; name?: string; locationId?: string };

/** The row that names a rule's device, with its room and floor. Without a name it shows neither. */
export function RuleDeviceItem({ label, name, locationId }: Props) {
  const floors = useLocation((home) => home.location?.children);
  const { getDeviceLocationString } = useFormats();
  const place = name ? getDeviceLocationString({ children: floors }, locationId) : undefined;
  return <Menu.Item label={label} value={name} secondaryValue={place} />;
}
