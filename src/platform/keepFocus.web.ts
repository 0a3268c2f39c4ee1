/** A browser takes the focus away from a field when something beside it is pressed. */
export const keepFocus = {
  onMouseDown(event: { target: EventTarget; preventDefault: () => void }) {
    const isText = event.target instanceof HTMLInputElement || event.target instanceof HTMLTextAreaElement;
    if (!isText) event.preventDefault();
  },
};
