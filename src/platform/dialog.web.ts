import { runtime } from './runtime.web';

export type Question = {
  /** A centred alert, or an action sheet at the bottom. */
  role: 'alertdialog' | 'menu';
  title?: string;
  message?: string;
  choices: { text: string; style?: string }[];
  /** Whether the dialog can be dismissed without a choice. */
  cancelable: boolean;
  /** Closes the dialog, or skips it while another one is open. */
  signal?: AbortSignal;
};

const ios = runtime.os === 'ios';
const colours: Record<string, string> = { destructive: '#c5221f' };
const css = `
.phone-dialog { box-sizing: border-box; width: min(calc(100% - 52px), ${ios ? 300 : 400}px); max-height: 90%; padding: 24px;
  border: 0; border-radius: ${ios ? 14 : 10}px; box-shadow: 0 12px 32px rgb(0 0 0 / 28%); background: #fff; color: rgb(0 0 0 / 87%);
  font: 16px/1.4 system-ui, sans-serif; text-align: ${ios ? 'center' : 'start'}; overflow-wrap: anywhere }
.phone-dialog::backdrop { background: rgb(0 0 0 / 50%) }
.phone-dialog.menu { width: 100%; max-width: 480px; margin-bottom: 0; border-radius: 14px 14px 0 0; padding: 8px }
.phone-dialog h2 { margin: 0 0 8px; font: bold 20px/24px system-ui, sans-serif }
.phone-dialog p { margin: 0 0 16px; white-space: pre-wrap }
.phone-dialog div { display: flex; flex-wrap: wrap; gap: 8px; justify-content: ${ios ? 'center' : 'flex-end'} }
.phone-dialog.menu div { flex-direction: column }
.phone-dialog button { min-height: 44px; min-width: 64px; padding: 8px 12px; border: 0; border-radius: 8px; background: none;
  font: 600 16px system-ui, sans-serif; cursor: pointer }
.phone-dialog button:hover, .phone-dialog button:active { background: rgb(0 0 0 / 6%) }`;

function element<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, className: string, text = '') {
  const node = document.createElement(tag);
  node.className = className;
  node.textContent = text;
  return node;
}

let styled = false;
function addStyle() {
  if (!styled) document.head.append(element('style', '', css));
  styled = true;
}

/** Resolves with the chosen index, or null when dismissed. */
function show({ role, title, message, choices, cancelable, signal }: Question) {
  if (signal?.aborted) return null;
  addStyle();
  // A native <dialog> renders in the top layer, traps focus and restores it on close.
  const dialog = element('dialog', `phone-dialog ${role}`);
  dialog.role = role;
  for (const [tag, text, label] of [
    ['h2', title, 'aria-labelledby'],
    ['p', message, 'aria-describedby'],
  ] as const) {
    if (!text) continue;
    const part = element(tag, '', text);
    part.id = `phone-dialog-${tag}`;
    dialog.setAttribute(label, part.id);
    dialog.append(part);
  }
  const row = element('div', '');
  dialog.append(row);
  document.body.append(dialog);
  return new Promise<number | null>((resolve) => {
    const close = (choice: number | null) => {
      dialog.close();
      dialog.remove();
      resolve(choice);
    };
    choices.forEach(({ text, style = '' }, index) => {
      const button = element('button', '', text);
      if (role === 'menu') button.role = 'menuitem';
      button.style.color = colours[style] ?? (ios ? '#0062cc' : '#1558b0');
      button.onclick = () => close(index);
      row.append(button);
    });
    dialog.onkeydown = (event) => {
      if (event.key !== 'Escape') return;
      event.preventDefault();
      if (cancelable) close(null);
    };
    dialog.oncancel = (event) => event.preventDefault();
    dialog.onclick = (event) => {
      const { left, right, top, bottom } = dialog.getBoundingClientRect();
      const { clientX: x, clientY: y } = event;
      const outside = event.target === dialog && (x < left || x > right || y < top || y > bottom);
      if (outside && cancelable) close(null);
    };
    signal?.addEventListener('abort', () => close(null));
    dialog.showModal();
  });
}

let queue: Promise<unknown> = Promise.resolve();

/** Queues the dialog, so that only one is shown at a time. */
export function ask(question: Question) {
  const choice = queue.then(() => show(question));
  queue = choice;
  return choice;
}
