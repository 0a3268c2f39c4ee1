import { Dialog, type DialogProps } from '#/components/Dialog';

export type KeyboardInputDialogProps = Omit<DialogProps, 'inScreen'>;

/** For whatever holds a text or PIN field: above all screens, and out of the keyboard's way. */
export const KeyboardInputDialog = (props: KeyboardInputDialogProps) => <Dialog {...props} />;
