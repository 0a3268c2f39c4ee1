import { EditionConfig } from '#/core/config';
import { type CurrentLanguage, compareText } from '#/core/i18n';
import {
  catalogEntries,
  type DeviceCatalogEntry,
  DeviceModel,
  type DeviceVendor,
  vendorI18nKey,
  vendorsOrder,
} from '../catalog';

export type GuideKind = 'pairingInstruction' | 'installationGuide';
type Choice<Id> = { id: Id; name: string; rank?: number };

/** Ranked entries first, the others after them; by name within a rank. */
function sorted<Id>(choices: Choice<Id>[], { locale }: CurrentLanguage) {
  const compareNames = compareText(locale);
  const rankOf = ({ rank = Number.MAX_SAFE_INTEGER }: Choice<Id>) => rank;
  return choices.sort((a, b) => rankOf(a) - rankOf(b) || compareNames(a.name, b.name));
}

const has = (entry: DeviceCatalogEntry, guide?: GuideKind) => !guide || entry[guide] !== undefined;

/** The vendors to choose from; with `guide`, those that have such a guide. */
export function vendorChoices(language: CurrentLanguage, guide?: GuideKind) {
  const entries = catalogEntries().map(([, entry]) => entry);
  const vendors = new Set(entries.flatMap(({ vendor, isDuplicate }) => (vendor && !isDuplicate ? vendor : [])));
  const choices = [...vendors]
    .filter((vendor) => entries.some((entry) => entry.vendor === vendor && has(entry, guide)))
    .map((id) => ({ id, name: language.t(`devices.vendorDisplayName.${vendorI18nKey[id]}`), rank: vendorsOrder[id] }));
  return sorted(choices, language);
}

/** The ids of the models to choose from. `vendor` counts only in editions with a vendor step. */
export function modelChoices(language: CurrentLanguage, guide?: GuideKind, vendor?: DeviceVendor) {
  const { vendorSelectionEnabled, env } = EditionConfig;
  const choices = catalogEntries()
    .filter(([id, entry]) => id !== DeviceModel.UNKNOWN && !entry.isDuplicate && has(entry, guide))
    .filter(([, entry]) => !vendorSelectionEnabled || entry.vendor === vendor)
    .map(([id, entry]) => ({ id, name: entry.getDisplayName(language.t), rank: entry.order?.[env] }));
  return sorted(choices, language).map(({ id }) => id);
}
