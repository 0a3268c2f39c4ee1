export const announce = (_text: string) => {};
export const speaksChanges = (_label: string | undefined) => true;
