import type { AlertOptions } from './alert';
import { ask } from './dialog.web';

export async function systemAlert({
  title,
  message,
  buttons = [{ text: 'OK' }],
  cancelable = false,
  onDismiss,
}: AlertOptions) {
  const chosen = await ask({ role: 'alertdialog', title, message, choices: buttons, cancelable });
  if (chosen === null) onDismiss?.();
  else buttons[chosen]?.onPress?.();
}
