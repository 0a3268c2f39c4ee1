import { useSnackbarMessage } from '#/core/utils/hooks/useSnackbarMessage';
import { FrameSnackbar } from './FrameSnackbar';

type FallbackSnackbarProps = { bottomOffset: number; testID?: string };

/**
 * The snackbar of a screen that does not call `useSnackbar`. It shows what `showSnackbar` and `showError` report while
 * the screen is focused, such as an arming that fails after the user has left the dashboard.
 */
export function FallbackSnackbar({ bottomOffset, testID = 'FallbackSnackbar' }: FallbackSnackbarProps) {
  const { message, messageKey, clearMessage } = useSnackbarMessage([], { fallback: true });
  return (
    <FrameSnackbar
      eachMessage
      message={message}
      messageKey={messageKey}
      onDismiss={clearMessage}
      bottomOffset={bottomOffset}
      testID={testID}
    />
  );
}
