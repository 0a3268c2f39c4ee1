import { ActionSheetIOS } from 'react-native';

export type ActionSheetOptions = {
  /** Includes the cancel option, at index `cancel`. */
  options: string[];
  cancel: number;
  destructive?: number;
  /** Closes the sheet. */
  signal: AbortSignal;
};
/** The native iOS action sheet; resolves with the chosen index. Not available on Android. */
export const actionSheet = ({ options, cancel, destructive, signal }: ActionSheetOptions) =>
  new Promise<number>((choose) => {
    ActionSheetIOS.showActionSheetWithOptions(
      { options, cancelButtonIndex: cancel, destructiveButtonIndex: destructive },
      choose,
    );
    signal.addEventListener('abort', ActionSheetIOS.dismissActionSheet);
  });
