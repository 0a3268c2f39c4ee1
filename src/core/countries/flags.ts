/** SVG flags by country code, for phones without emoji flags. Loaded on demand. */
export const loadFlags = async (): Promise<{ readonly [code: string]: string | undefined }> => {
  const flags = await import('country-flag-icons/string/3x2');
  return { ...flags, AN: flags.BQ };
};
