import { devicePictures } from '#/assets/devices';
import { deviceCatalog } from './catalog';

/** Apart from the catalog itself, which also serves where no pictures can be loaded. */
export const pictureOf = (modelId: string) => devicePictures[deviceCatalog[modelId]?.image ?? ''];
