import { ActionSheetIOS } from 'react-native';

export type ActionSheetOptions = {
  /** The cancelling one stands at `cancel`. */
  options: string[];
  cancel: number;
  destructive?: number;
};
/** The iPhone's own sheet of choices; gives the place of the chosen one. Android has none. */
export const actionSheet = ({ options, cancel, destructive }: ActionSheetOptions) =>
  new Promise<number>((choose) =>
    ActionSheetIOS.showActionSheetWithOptions(
      { options, cancelButtonIndex: cancel, destructiveButtonIndex: destructive },
      choose,
    ),
  );
