import { type ComponentType, lazy } from 'react';
import { runtime } from '#/platform/runtime';

/** Opened with `/?set=page:name`. */
const pages: Record<string, ComponentType> = {
  catalog: lazy(() => import('#/workbench/catalog/CatalogPage')),
  gallery: lazy(() => import('#/workbench/gallery/GalleryPage')),
  screens: lazy(() => import('#/workbench/screens/ScreensPage')),
};
export const page: ComponentType | undefined = pages[String(runtime.settings.page)];
