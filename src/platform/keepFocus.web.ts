/** Browsers blur an input on any mousedown outside it. */
export const keepFocus = {
  onMouseDown(event: { target: EventTarget; preventDefault: () => void }) {
    const isText = event.target instanceof HTMLInputElement || event.target instanceof HTMLTextAreaElement;
    if (!isText) event.preventDefault();
  },
};
