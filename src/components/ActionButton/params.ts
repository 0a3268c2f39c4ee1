import type MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ComponentProps } from 'react';
import type { TextKey } from '#/core/i18n';

export type FABAction = {
  icon: ComponentProps<typeof MaterialCommunityIcons>['name'];
  label: TextKey;
  onPress: () => void;
  style?: { backgroundColor: string };
  /** The icon's colour. */
  color?: string;
};

/** Route params through which a tab's screen offers the action button. Set them with `useActionButton`. */
export type ActionButtonParams = {
  isFABVisible?: boolean;
  /** Runs on a press, instead of unfolding `FABActions`. */
  onFABPress?: () => void;
  FABActions?: FABAction[];
};
