import settings from '../../../build-settings.json';
import type { Env } from './editions';

type UserPool = { userPoolId: string; userPoolWebClientId: string };

/** What belongs to whoever runs the backend and sells the edition: addresses, ids, keys. */
export type BuildSettings = {
  /** For Android's maps, and the look-up of addresses on phones whose own service knows none. */
  GOOGLE_MAPS_API_KEY: string;
  /** An environment exists in a build when it has an address: https, without a path. */
  API_URL: string;
  TEST_API_URL: string;
  INTERNAL_API_URL: string;
  API_CLIENT_SECRET: string;
  TEST_API_CLIENT_SECRET: string;
  INTERNAL_API_CLIENT_SECRET: string;
  COMPANY_ID: string;
  /** The technicians' accounts. */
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
  /** Pages that stand in for the app's own mounting instructions. */
  externalInstructionsYaleDoormanV2N?: string;
  externalInstructionsYaleDoormanL3?: string;
  yaleDoormanInstallationVideo: string;
  yaleDoormanL3InstallationVideo: string;
};

/**
 * All of them stand in `build-settings.json`, in the project's root, with example values: a build for customers puts
 * its own file there. `common` holds for every edition that does not say otherwise; a build needs only its own edition.
 */
const { common, editions }: { common: Omit<BuildSettings, 'COMPANY_ID'>; editions: EditionSettings } = settings;
type EditionSettings = { [edition in Env]?: Partial<BuildSettings> & Pick<BuildSettings, 'COMPANY_ID'> };

export const buildSettings = (edition: Env): BuildSettings => ({ ...common, COMPANY_ID: '', ...editions[edition] });

/** How the app names itself to the cameras' service. */
export const { cameraBundleId } = settings;
/** Pages outside the app that belong to a product or a partner. */
export const { pages } = settings;
/** Customer service of the Brostal edition's partner. */
export const { brostalSupport } = settings;
