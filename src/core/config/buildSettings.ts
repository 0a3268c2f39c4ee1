import settings from '../../../build-settings.json';
import type { Env } from './editions';

type UserPool = { userPoolId: string; userPoolWebClientId: string };

/** Deployment-specific values: URLs, ids and keys. */
export type BuildSettings = {
  /** For maps on Android, and for geocoding where the phone's own geocoder has no result. */
  GOOGLE_MAPS_API_KEY: string;
  /** The Apple developer team that signs the iOS app. */
  APPLE_TEAM_ID: string;
  /** The publisher's export declaration. While it is null, Apple asks at every upload. */
  ITSAppUsesNonExemptEncryption: boolean | null;
  /** The bug reporter's application token, needed on iOS. */
  BUG_REPORTER_TOKEN_BETA: string;
  /** Six digits that open the developer options from the sign-in screen. */
  developerAccessCode: string;
  /** An https URL without a path. An environment without a URL is not part of the build. */
  API_URL: string;
  TEST_API_URL: string;
  INTERNAL_API_URL: string;
  API_CLIENT_SECRET: string;
  TEST_API_CLIENT_SECRET: string;
  INTERNAL_API_CLIENT_SECRET: string;
  COMPANY_ID: string;
  /** The technicians' user pools. */
  cognitoProdAuth: UserPool;
  cognitoTestAuth: UserPool;
  cognitoInternalAuth: UserPool;
  /** Where error reports go. */
  bugReportSystem: { url: string; authentication: { identifier: string; password: string } };
  termsOfUseURL: string;
  privacyPolicyURL: string;
  /** Without a scheme: it is shown as text. */
  deviceSetupMoreInfoURL: string;
  /** About poor radio coverage. */
  deviceOfflineSupportPageURL?: string;
  /** Web pages that replace the built-in mounting instructions. */
  externalInstructionsYaleDoormanV2N?: string;
  externalInstructionsYaleDoormanL3?: string;
  /** The partners' access codes, in an edition whose installation begins with the choice of a country. */
  installationPartnerCodes?: Record<'NO' | 'SE' | 'DK', string>;
  yaleDoormanInstallationVideo: string;
  yaleDoormanL3InstallationVideo: string;
};

/**
 * `build-settings.json` in the project root holds example values; a release build replaces the file. `editions`
 * overrides `common`, and a build needs only its own edition.
 */
const { common, editions }: { common: Omit<BuildSettings, 'COMPANY_ID'>; editions: EditionSettings } = settings;
type EditionSettings = { [edition in Env]?: Partial<BuildSettings> & Pick<BuildSettings, 'COMPANY_ID'> };

export const buildSettings = (edition: Env): BuildSettings => ({ ...common, COMPANY_ID: '', ...editions[edition] });

/** The app's bundle id at the camera service. */
export const { cameraBundleId } = settings;
/** Pages outside the app that belong to a product or a partner. */
export const { pages } = settings;
/** Customer service of the Brostal edition's partner. */
export const { brostalSupport } = settings;
