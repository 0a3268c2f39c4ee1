import { ActionSheetIOS } from 'react-native';

export type ActionSheetOptions = {
  /** Includes the cancel option, at index `cancel`. */
  options: string[];
  cancel: number;
  destructive?: number;
};
/** The native iOS action sheet; resolves with the chosen index. Not available on Android. */
export const actionSheet = ({ options, cancel, destructive }: ActionSheetOptions) =>
  new Promise<number>((choose) =>
    ActionSheetIOS.showActionSheetWithOptions(
      { options, cancelButtonIndex: cancel, destructiveButtonIndex: destructive },
      choose,
    ),
  );
