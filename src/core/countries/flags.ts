/** Pictures of the flags as SVG texts, by country code, for phones that draw no emoji flags. Loaded when first needed. */
export const loadFlags = async (): Promise<{ readonly [code: string]: string | undefined }> => {
  const flags = await import('country-flag-icons/string/3x2');
  return { ...flags, AN: flags.BQ };
};
