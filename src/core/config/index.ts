import { runtime } from '#/platform/runtime';
import { type BuildSettings, buildSettings } from './buildSettings';
import { defaults, type Extras, type Settings } from './defaults';
import { Env } from './editions';
import { isEdition, looks } from './looks';
import { overrides } from './overrides';

export { Env };
export type EditionConfig = Settings & BuildSettings & { env: Env; APP_NAME: string; languages: readonly string[] };

/** Android's own typeface has faces for the weights; elsewhere the phone sees to that itself. */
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

/** The settings of the built edition. They stay the same while the app runs. */
export const EditionConfig: EditionConfig = {
  ...config,
  // A browser whose backend is on this machine sends its reports there too, and its address may change settings.
  // With any other backend it changes nothing: no link can lead a sign-in elsewhere.
  ...(runtime.api && {
    bugReportSystem: { ...config.bugReportSystem, url: runtime.api },
    ...runtime.settings,
  }),
};
