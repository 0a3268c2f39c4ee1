/** Texts that YAML would read as another type, or as syntax. */
const needsQuotes = /^$|^[\s\-?:,[\]{}#&*!|>'"%@`]|[\s:]$|: | #|\n|^(true|false|null|~)$/i;

const isFilled = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && Object.keys(value).length > 0;

const scalar = (value: unknown) =>
  typeof value === 'string' && !needsQuotes.test(value) && Number.isNaN(Number(value)) ? value : JSON.stringify(value);

function linesOf(value: unknown): string[] {
  if (!isFilled(value)) return [scalar(value)];
  if (Array.isArray(value))
    return value.flatMap((item) => linesOf(item).map((line, index) => `${index ? ' ' : '-'} ${line}`));
  return Object.entries(value).flatMap(([key, inner]) =>
    isFilled(inner) ? [`${key}:`, ...linesOf(inner).map((line) => `  ${line}`)] : [`${key}: ${scalar(inner)}`],
  );
}

/** Writes JSON data as block-style YAML, for display. */
export const toYaml = (value: unknown) => linesOf(value).join('\n');
