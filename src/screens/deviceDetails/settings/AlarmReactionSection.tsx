import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { FontelloIcon } from '#/components/Icon/AppIcon';
import { InfoSection } from '#/components/InfoSection';
import { Menu } from '#/components/Menu';
import { SectionInfo } from '#/components/SectionInfo';
import { Colors } from '#/components/theme/colors';
import { Metrics } from '#/components/theme/metrics';
import { DeviceAlarmReactions } from '#/core/enums';
import type { Field } from '#/core/forms/useForm';
import { useTexts } from '#/core/i18n';
import type { Reactions } from './sensorSettings';

const texts = 'screens.deviceDetails.reactions';
const icon = { size: Metrics.icons.small, color: Colors.primaryIcon };

const profiles = [
  { name: 'alarmReactionAway', label: 'awayArm', icon: <FontelloIcon name="alarm-armed" {...icon} /> },
  { name: 'alarmReactionNight', label: 'nightArm', icon: <FontelloIcon name="alarm-night" {...icon} /> },
  { name: 'alarmReactionStay', label: 'partlyArm', icon: <MaterialIcons name="home" {...icon} /> },
] as const;

const reactions = [
  { value: DeviceAlarmReactions.ENTRY_EXIT, label: 'exitOrEntryLabel', info: 'exitEntry' },
  { value: DeviceAlarmReactions.FOLLOWER, label: 'followerLabel', info: 'follower' },
  { value: DeviceAlarmReactions.NORMAL, label: 'normalLabel', info: 'normal' },
] as const;

type Props = { field: (name: keyof Reactions) => Field<DeviceAlarmReactions | undefined> };

/** How a sensor reacts to a trigger in each arming profile. */
export function AlarmReactionSection({ field }: Props) {
  const t = useTexts();
  const data = reactions.map(({ value, label }) => ({ value, label: t(`${texts}.${label}`) }));
  return (
    <Menu.Section
      title={t(`${texts}.title`)}
      rightComponent={
        <SectionInfo title={t(`${texts}.informationDialog.title`)}>
          {reactions.map(({ info }) => (
            <InfoSection
              key={info}
              title={t(`${texts}.informationDialog.${info}Label`)}
              description={t(`${texts}.informationDialog.${info}Description`)}
            />
          ))}
        </SectionInfo>
      }
    >
      {profiles.map(({ name, label, icon }) => (
        <Menu.PickerItem key={name} {...field(name)} label={t(`${texts}.${label}`)} iconComponent={icon} data={data} />
      ))}
    </Menu.Section>
  );
}
