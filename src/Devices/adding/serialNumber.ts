/** The serial number in the text of a scanned code. */
export const serialInCode = (text: string) => text.match(/[A-Z0-9]{16}/)?.[0];

/** Looser than a scanned code on purpose: the backend judges what was typed. */
export const isValidEUI = (text: string) => text.length === 16 && [...text].every((char) => char.charCodeAt(0) < 128);
