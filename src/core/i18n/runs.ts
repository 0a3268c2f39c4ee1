export type TextTag = 'b' | 'u' | 'i' | 'primaryBold' | 'link';
export type TextRun = { text: string; tag?: string };

/** A text without its tags, e.g. for a screen reader. */
export const withoutTags = (text: string) =>
  textRuns(text)
    .map((run) => run.text)
    .join('');

/** Splits a text into tagged and plain runs. Stray angle brackets are dropped. */
export const textRuns = (text: string): TextRun[] =>
  Array.from(text.matchAll(/<(\w+)>([^<]+)<\/\1>|[^<>]+/g), ([whole, tag, content]) =>
    tag && content ? { text: content, tag } : { text: whole },
  );
