import type { ActionSheetOptions } from './actionSheet';
import { ask } from './dialog.web';

export async function actionSheet({ options, cancel, destructive, signal }: ActionSheetOptions) {
  const style = (index: number) => (index === cancel ? 'cancel' : index === destructive ? 'destructive' : 'default');
  const chosen = await ask({
    role: 'menu',
    choices: options.map((text, index) => ({ text, style: style(index) })),
    cancelable: true,
    signal,
  });
  return chosen ?? cancel;
}
