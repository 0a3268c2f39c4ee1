import { devicePictures } from '#/assets/devices';
import { deviceCatalog } from './catalog';

/** Separate from the catalog, which must also load in Node, where images cannot be imported. */
export const pictureOf = (modelId: string) => devicePictures[deviceCatalog[modelId]?.image ?? ''];
