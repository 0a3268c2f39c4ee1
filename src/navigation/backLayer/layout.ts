// The back layer's heights are computed rather than measured, so the front layer can slide on the native driver.
import { EditionConfig } from '#/core/config';

/** Closed, showing the list of homes, or showing the selected home's floors and rooms. */
export type BackLayerMode = 'closed' | 'list' | 'expanded';

export const LOCATION_BLOCK_HEIGHT = 36;
export const LOCATION_HEIGHT = 44;
export const SUBLOCATION_ROW_HEADER_HEIGHT = 44;
export const SUBLOCATION_ROW_CONTENT_HEIGHT = 33;
export const SEARCH_BLOCK_HEIGHT = 48;
const LIST_BOTTOM_MARGIN = 8;
/** The empty-rooms switch with its top margin. */
const SWITCH_BLOCK_HEIGHT = 16 + 60;

type BackLayerContent = {
  mode: BackLayerMode;
  /** Rows of the list: the homes that match the search, and the keychain. */
  rows: number;
  floors: number;
};

/** How far the front layer slides down. */
export function revealedHeight(
  { mode, rows, floors }: BackLayerContent,
  hasSearch = EditionConfig.dashboardSearchLocation,
) {
  if (mode === 'closed') return 0;
  if (mode === 'list') return (hasSearch ? SEARCH_BLOCK_HEIGHT : 0) + rows * LOCATION_HEIGHT + LIST_BOTTOM_MARGIN;
  const floorHeight = SUBLOCATION_ROW_HEADER_HEIGHT + SUBLOCATION_ROW_CONTENT_HEIGHT;
  return LOCATION_HEIGHT + floors * floorHeight + SWITCH_BLOCK_HEIGHT;
}
