/** The serial number in the text of a scanned code. */
export const serialInCode = (text: string) => text.match(/[A-Z0-9]{16}/)?.[0];

/** Drops the blanks of a serial number that was typed in groups, or pasted with one behind it, which nobody sees. */
export const readTypedEUI = (text: string) => text.replace(/\s/g, '');

/** Looser than a scanned code on purpose: the backend judges what was typed. */
export const isValidEUI = (text: string) => text.length === 16 && [...text].every((char) => char.charCodeAt(0) < 128);
