import { WidgetType } from '#/homes/locations/widgets';

type Slot = { type: WidgetType; large?: boolean };
const placeholder = { type: WidgetType.PLACEHOLDER } as const;
type Placeholder = typeof placeholder;

function rowsOf<Entry extends Slot>(page: readonly Entry[], placeholders: boolean) {
  const free = placeholders ? [placeholder] : [];
  const rows: (Entry | Placeholder)[][] = [];
  /** The last row, while it holds a single small widget. */
  let open: (Entry | Placeholder)[] | undefined;
  let hasFreeSlot = false;
  for (const entry of page) {
    hasFreeSlot = open !== undefined && entry.large === true;
    if (open && !entry.large) {
      open.push(entry);
      open = undefined;
    } else {
      open?.push(...free);
      rows.push([entry]);
      open = entry.large ? undefined : rows.at(-1);
    }
  }
  if (open) open.push(...free);
  else if (!hasFreeSlot && (placeholders || page.length > 0)) rows.push(free);
  return rows;
}

/** Lays each page out in rows of two small widgets or one large one. With `placeholders`, each page has a free slot. */
export const formatPages = <Entry extends Slot>(pages: readonly (readonly Entry[])[], placeholders = true) =>
  pages.map((page, pageIndex) =>
    rowsOf(page, placeholders).map((row, rowIndex) =>
      row.map((entry, column) => ({ ...entry, key: `${pageIndex}-${rowIndex}-${column}` })),
    ),
  );
