// The code on a gateway's label reads "[SN: 7KQ2M9XT4LB0RV5H, Inst code: 12345678, …]".

/** A code from the label as typed: perhaps in groups, and in small letters. */
export const readTypedCode = (text: string) => text.replace(/\s/g, '').toUpperCase();
export const validateSerialNumber = (text: string) => /^[A-Z0-9]{16}$/.test(text);
export const validateInstallationCode = (text: string) => /^[A-Z0-9]{4}$/.test(text);
const isGatewayLabel = (text: string) => /^\[[\s\S]*SN: [A-Z0-9]{16}[\s\S]*]$/.test(text);

/** The last word of the first item that contains the key; of the installation code only its last four characters. */
function getDataItemFromQr(items: string[], key: 'SN:' | 'Inst code:') {
  const item = items.find((one) => one.includes(key))?.trim() ?? '';
  const value = item.slice(item.lastIndexOf(' ') + 1);
  return key === 'Inst code:' ? value.slice(-4) : value;
}

/** Undefined if the text is no gateway label. */
export function readGatewayLabel(text: string) {
  if (!isGatewayLabel(text)) return undefined;
  const items = text.slice(1, -1).split(',');
  return { serialNumber: getDataItemFromQr(items, 'SN:'), installationCode: getDataItemFromQr(items, 'Inst code:') };
}
