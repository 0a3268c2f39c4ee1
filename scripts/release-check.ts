// Lists what an edition still lacks before it can go to customers: `ENV=grovant npm run release-check`.

import { existsSync } from 'node:fs';
import { applicationIdPrefix } from '../build-settings.json';
import { signingVariables } from '../native/android';
import { brandGuide } from '../native/help';
import { brandImage, imageNames } from '../native/images';
import { brostalSupport, buildSettings, pages } from '../src/core/config/buildSettings';
import { Env } from '../src/core/config/editions';
import { looks } from '../src/core/config/looks';
import { errors } from '../src/i18n/tables/en/errors';
import { arcPhoneNumber, unknownNumber } from '../src/i18n/tables/phoneNumbers';

const edition = Object.values(Env).find((known) => known === process.env.ENV);
if (!edition) {
  console.error(`ENV must be one of ${Object.values(Env).join(', ')}`);
  process.exit(2);
}

/** Matches placeholder values. */
const example = /example|^0{8}-|^0{3,4}\d$/i;

function* unset(value: unknown, name: string): Generator<string> {
  if (typeof value === 'string' && example.test(value)) yield name;
  if (typeof value !== 'object' || value === null) return;
  for (const [member, inner] of Object.entries(value)) yield* unset(inner, `${name}.${member}`);
}

const number = Object.entries(arcPhoneNumber).find(([key]) => key === edition)?.[1];
const built = buildSettings(edition);
const missing = [
  ...unset(applicationIdPrefix, 'applicationIdPrefix'),
  ...Object.entries(built).flatMap(([name, value]) => [...unset(value, name)]),
  ...(['GOOGLE_MAPS_API_KEY', 'APPLE_TEAM_ID'] as const).filter((name) => !built[name]),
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
  ...(edition === Env.GROVANT && !built.installationPartnerCodes ? ['installationPartnerCodes'] : []),
  ...unset(pages, 'pages'),
  ...(edition === Env.BROSTAL ? unset(brostalSupport, 'brostalSupport') : []),
  ...[`google-services.${edition}.json`].filter((file) => !existsSync(file)),
  ...(number === unknownNumber ? ["the alarm centre's phone number (src/i18n/tables/phoneNumbers.ts)"] : []),
  ...(errors.tolvmarkMarketplaceUnknownGateway.includes(unknownNumber)
    ? ["Tolvmark's support number (errors.tolvmarkMarketplaceUnknownGateway, in every language)"]
    : []),
];
console.log(
  missing.length
    ? `${edition} is not ready. Missing, or still an example:\n  ${missing.join('\n  ')}`
    : `${edition} is ready.`,
);
process.exit(missing.length ? 1 : 0);
