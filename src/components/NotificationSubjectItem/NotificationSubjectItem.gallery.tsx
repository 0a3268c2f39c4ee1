/*
 * Shows the subject row for a person and for a device, the latter both pressable and disabled.
 */
import { Avatar } from '#/components/Avatar';
import type { Samples } from '#/components/gallery';
import { FontelloIcon } from '#/components/Icon/AppIcon';
import { NotificationSubjectItem } from './index';

/**
 * Shared by the two device samples, so that they differ only in `disabled`.
 */
const device = {
  leftImageComponent: <FontelloIcon name="door-lock" size={24} />,
  imageBackground: true,
  primaryText: 'Front door',
  secondaryText: 'Floor level 1',
  additionalText: 'Entrance',
};

export const samples: Samples = {
  'a person': () => (
    <NotificationSubjectItem
      leftImageComponent={<Avatar firstName="Anna" lastName="Berg" size={38} />}
      primaryText="Anna Berg"
    />
  ),
  pressable: () => <NotificationSubjectItem {...device} onPress={() => {}} />,
  // Still needs `onPress`: without it there is no chevron to turn grey.
  disabled: () => <NotificationSubjectItem {...device} onPress={() => {}} disabled />,
};
