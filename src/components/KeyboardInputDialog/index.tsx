import { Dialog, type DialogProps } from '#/components/Dialog';

export type KeyboardInputDialogProps = Omit<DialogProps, 'inScreen'>;

/** Dialog for text and PIN fields: covers the whole app and avoids the keyboard. */
export const KeyboardInputDialog = (props: KeyboardInputDialogProps) => <Dialog {...props} />;
