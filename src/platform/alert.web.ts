import type { AlertOptions } from './alert';
import { ask } from './dialog.web';

export const systemAlert = ({ buttons = [{ text: 'OK' }], cancelable = false, ...texts }: AlertOptions) =>
  ask({ role: 'alertdialog', choices: buttons, cancelable, ...texts });
