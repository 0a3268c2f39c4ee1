export type TextTag = 'b' | 'u' | 'i' | 'primaryBold' | 'link';
export type TextRun = { text: string; tag?: string };

/** A text cut into its runs: tagged ones, and plain ones between them. Angle brackets of no tag fall away. */
export const textRuns = (text: string): TextRun[] =>
  Array.from(text.matchAll(/<(\w+)>([^<]+)<\/\1>|[^<>]+/g), ([whole, tag, content]) =>
    tag && content ? { text: content, tag } : { text: whole },
  );
