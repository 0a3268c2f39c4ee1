/** The accessible name of a control whose visible text only says what it does: "On: Coffee machine". */
export const spokenName = (action: string, subject?: string) => (subject ? `${action}: ${subject}` : action);
