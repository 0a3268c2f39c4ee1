import { runtime } from '#/platform/runtime';
import { type BuildSettings, buildSettings } from './buildSettings';
import { defaults, type Extras, type Settings } from './defaults';
import { Env } from './editions';
import { isEdition, type Language, looks } from './looks';
import { overrides } from './overrides';

export { Env };
export type EditionConfig = Settings & BuildSettings & { env: Env; APP_NAME: string; languages: readonly Language[] };

/** Android's system font needs an explicit face per weight; iOS picks one itself. */
const platformFonts: Record<typeof runtime.os, Extras> = {
  android: {
    fontFamily: 'Roboto',
    fontWeightsMapping: {
      normal: 'Regular',
      bold: 'Bold',
      regular: 'Regular',
      medium: 'Medium',
      light: 'Light',
      thin: 'Thin',
    },
  },
  ios: {},
};

/** All settings of an edition. */
export const editionConfig = (edition: Env, os: typeof runtime.os): EditionConfig => ({
  ...platformFonts[os],
  ...defaults,
  ...overrides[edition],
  ...buildSettings(edition),
  env: edition,
  APP_NAME: looks[edition].name,
  languages: looks[edition].languages,
});

const edition = isEdition(runtime.edition) ? runtime.edition : Env.VARNIK;
const config = editionConfig(edition, runtime.os);

/** The settings of the built edition; constant while the app runs. */
export const EditionConfig: EditionConfig = {
  ...config,
  // With a local backend, reports go there too and URL options may override settings. With any other backend they are
  // ignored, so that a link cannot redirect a sign-in.
  ...(runtime.api && {
    bugReportSystem: { ...config.bugReportSystem, url: runtime.api },
    ...runtime.settings,
  }),
};
