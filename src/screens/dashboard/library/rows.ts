import type { DashboardWidget } from '#/homes/records';
import { pageOf } from '../pages/descriptors';

/** A page's header, or one of its entries. */
type LibraryRow = { id: string; page: number; widget?: DashboardWidget };

/** All pages in use, and an empty one after them to move a widget to. */
export function toRows(widgets: readonly DashboardWidget[]): LibraryRow[] {
  if (widgets.length === 0) return [];
  return Array.from({ length: Math.max(...widgets.map(pageOf)) + 2 }, (_, page) => [
    { id: `page-${page}`, page },
    ...widgets.filter((widget) => pageOf(widget) === page).map((widget) => ({ id: widget.id, page, widget })),
  ]).flat();
}

/**
 * The list that reordered rows stand for: each entry takes the page of the header above it. Entries whose page is the
 * same keep their identity, so that their rows do not re-render.
 */
export function fromRows(rows: readonly LibraryRow[]): DashboardWidget[] {
  let page = 0;
  return rows.flatMap((row) => {
    if (row.widget) return row.widget.page === page ? row.widget : { ...row.widget, page };
    page = row.page;
    return [];
  });
}

/** The arranged list, without the entries that have left the stored one meanwhile, and with its new ones at the end. */
export function withStoredEntries(arranged: readonly DashboardWidget[], stored: readonly DashboardWidget[]) {
  const idsOf = (widgets: readonly DashboardWidget[]) => new Set(widgets.map(({ id }) => id));
  const [storedIds, arrangedIds] = [idsOf(stored), idsOf(arranged)];
  return [...arranged.filter(({ id }) => storedIds.has(id)), ...stored.filter(({ id }) => !arrangedIds.has(id))];
}
