/** Everything but these belongs to a code; emoji are symbols, held together by characters that are not seen. */
const outside = {
  digit: /[^0-9]/g,
  alphanumeric: /[\p{P}\p{S}]|\u200d|\u20e3|\ufe0f/gu,
};
export type CharacterType = keyof typeof outside;

export const cleanCode = (text: string, type: CharacterType) => text.replace(outside[type], '').toUpperCase();
