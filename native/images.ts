import { existsSync } from 'node:fs';
import type { Env } from '../src/core/config/editions';

/** The images of the native projects. docs/releasing.md describes their formats. */
export const imageNames = ['icon', 'adaptive-icon', 'notification-icon', 'splash'] as const;
type ImageName = (typeof imageNames)[number];

export const brandImage = (edition: Env, name: ImageName) => `./native/brands/${edition}/${name}.png`;

/** The brand's own file if there is one, else the placeholder from `npm run pictures`. */
export const nativeImage = (edition: Env, name: ImageName) =>
  existsSync(brandImage(edition, name)) ? brandImage(edition, name) : `./native/placeholders/${edition}/${name}.png`;
