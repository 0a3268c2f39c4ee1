/** Characters to strip. Emoji are symbols joined by invisible characters, so those are stripped too. */
const disallowed = {
  digit: /[^0-9]/g,
  alphanumeric: /[\p{P}\p{S}]|\u200d|\u20e3|\ufe0f/gu,
};
export type CharacterType = keyof typeof disallowed;

export const cleanCode = (text: string, type: CharacterType) => text.replace(disallowed[type], '').toUpperCase();
