/** In browsers the inner switch is a labelled control itself. */
export const rowSwitch = (): object | undefined => undefined;
