import { existsSync, readFileSync } from 'node:fs';
import type { Env } from '../src/core/config/editions';

/** The images of the native projects. docs/releasing.md describes their formats. */
export const imageNames = ['icon', 'adaptive-icon', 'notification-icon', 'splash'] as const;
type ImageName = (typeof imageNames)[number];

export const brandImage = (edition: Env, name: ImageName) => `./native/brands/${edition}/${name}.png`;

/** The brand's own file if there is one, else the placeholder from `npm run pictures`. */
export const nativeImage = (edition: Env, name: ImageName) =>
  existsSync(brandImage(edition, name)) ? brandImage(edition, name) : `./native/placeholders/${edition}/${name}.png`;

/** The logo of the sign-in screen, which `src/assets/brand/index.ts` imports. qv shows Pelmora's. */
export const logoFile = (edition: Env) => `./src/assets/brand/${edition === 'qv' ? 'pelmora' : edition}.png`;
export const splashAnimationFile = './src/assets/brand/varnik-splash-screen-animation.gif';

/** A comment within the placeholders that a brand overwrites, which tells them from the brand's own files. */
export const placeholderComment = 'Placeholder: replace before a release';
export const isPlaceholder = (file: string) => !existsSync(file) || readFileSync(file).includes(placeholderComment);
