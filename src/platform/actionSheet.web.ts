import type { ActionSheetOptions } from './actionSheet';
import { ask } from './dialog.web';

export async function actionSheet({ options, cancel, destructive }: ActionSheetOptions) {
  const style = (at: number) => (at === cancel ? 'cancel' : at === destructive ? 'destructive' : 'default');
  const chosen = await ask({
    role: 'menu',
    choices: options.map((text, at) => ({ text, style: style(at) })),
    cancelable: true,
  });
  return chosen ?? cancel;
}
