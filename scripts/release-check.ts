// Lists what an edition still lacks before it can go to customers: `ENV=grovant npm run release-check`.

import { existsSync } from 'node:fs';
import { applicationIdPrefix } from '../build-settings.json';
import { signingVariables } from '../native/android';
import { brandGuide } from '../native/help';
import { brandImage, imageNames, isPlaceholder, logoFile, splashAnimationFile } from '../native/images';
import { substitutes } from '../src/components/theme/substitutes';
import { brostalSupport, buildSettings, pages } from '../src/core/config/buildSettings';
import { defaults, type Settings } from '../src/core/config/defaults';
import { Env } from '../src/core/config/editions';
import { type Language, looks } from '../src/core/config/looks';
import { overrides } from '../src/core/config/overrides';
import { arcPhoneNumber, unknownNumber } from '../src/i18n/tables/phoneNumbers';

const edition = Object.values(Env).find((known) => known === process.env.ENV);
if (!edition) {
  console.error(`ENV must be one of ${Object.values(Env).join(', ')}`);
  process.exit(2);
}

/** Matches placeholder values of the build settings. */
const example = /example|^0{8}-|^0{3,4}\d$|99 00 00 00$/i;
const exampleText = /\.example\.com|00 00 00 00/;
/** Pages and texts that only one edition shows. */
const shownBy: Record<string, Env | undefined> = {
  inviteFriends: Env.VARNIK,
  varnikShop: Env.VARNIK,
  varnikNo: Env.VARNIK,
  ustrelMyPages: Env.USTREL,
  brostalStore: Env.BROSTAL,
  movrasenProduct: Env.OLSVANE,
};

function* unset(value: unknown, name: string, placeholder = example): Generator<string> {
  if (typeof value === 'string' && placeholder.test(value)) yield name;
  if (typeof value !== 'object' || value === null) return;
  for (const [member, inner] of Object.entries(value))
    if ((shownBy[member] ?? edition) === edition) yield* unset(inner, `${name}.${member}`, placeholder);
}

async function unsetTexts(language: Language) {
  const { [language]: table } = await import(`../src/i18n/tables/${language}`);
  // No screen shows the health service; the alarm centre's number is checked below.
  const { service, arcPhoneNumber, ...shown } = table;
  return [...unset(shown, `src/i18n/tables/${language}`, exampleText)];
}

const settings: Settings = { ...defaults, ...overrides[edition] };
const built = buildSettings(edition);
const number = Object.entries(arcPhoneNumber).find(([key]) => key === edition)?.[1];
const substitute = substitutes[settings.fontFamily ?? ''];
const required = [
  'API_URL',
  'API_CLIENT_SECRET',
  'COMPANY_ID',
  'GOOGLE_MAPS_API_KEY',
  'APPLE_TEAM_ID',
  // Hiverd has neither document.
  ...(edition === Env.HIVERD ? [] : (['termsOfUseURL', 'privacyPolicyURL'] as const)),
] as const;

const missing = [
  ...unset(applicationIdPrefix, 'applicationIdPrefix'),
  ...Object.entries(built).flatMap(([name, value]) => [...unset(value, name)]),
  ...required.filter((name) => !built[name]),
  ...(typeof built.ITSAppUsesNonExemptEncryption === 'boolean' ? [] : ['ITSAppUsesNonExemptEncryption']),
  ...Object.values(signingVariables)
    .filter((name) => !process.env[name] || (name === signingVariables.storeFile && !existsSync(process.env[name])))
    .map((name) => `${name} (environment variable for signing Android releases)`),
  ...[
    ...imageNames.map((name) => brandImage(edition, name)),
    ...looks[edition].languages.map((language) => brandGuide(edition, language)),
  ]
    .filter((file) => !existsSync(file))
    .map((file) => `${file} (a placeholder is used)`),
  ...[logoFile(edition), ...(settings.animatedSplashScreen ? [splashAnimationFile] : [])]
    .filter(isPlaceholder)
    .map((file) => `${file} (a placeholder)`),
  ...(substitute ? [`the typeface ${settings.fontFamily} (${substitute} stands in for it)`] : []),
  ...(edition === Env.GROVANT && !built.installationPartnerCodes ? ['installationPartnerCodes'] : []),
  ...unset(pages, 'pages'),
  ...(edition === Env.BROSTAL ? unset(brostalSupport, 'brostalSupport') : []),
  ...[`google-services.${edition}.json`].filter((file) => !existsSync(file)),
  ...(number === unknownNumber || (settings.arcEnabled && !number)
    ? ["the alarm centre's phone number (src/i18n/tables/phoneNumbers.ts)"]
    : []),
];
Promise.all(looks[edition].languages.map(unsetTexts)).then((texts) => {
  missing.push(...texts.flat());
  console.log(
    missing.length
      ? `${edition} is not ready. Missing, or still an example:\n  ${missing.join('\n  ')}`
      : `${edition} is ready.`,
  );
  process.exit(missing.length ? 1 : 0);
});
