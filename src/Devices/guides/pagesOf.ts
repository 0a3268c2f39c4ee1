/*
 * Finds a guide in two steps: the catalog holds a dotted reference for a model and kind, and that
 * reference selects a table and then an entry in it.
 */
import { deviceCatalog } from '../catalog';
import type { GuideKind } from '../models/choices';
import type { GuidePage } from './elements';
import { installationGuides } from './installationGuides';
import { pairingInstructions } from './pairingInstructions';

/**
 * The property names are the first half of the catalog's references, so renaming either import
 * here makes its references resolve to no pages.
 */
const guides: Record<string, Record<string, GuidePage[]>> = { pairingInstructions, installationGuides };

/** The pages of a model's guide; empty if it has none. */
export function pagesOf(modelId: string, kind: GuideKind): readonly GuidePage[] {
  // A value such as 'pairingInstructions.danalock' splits into table and entry name. An unknown
  // model or an absent guide leaves both undefined, and the lookup below then falls through to the
  // empty array.
  const [table, name] = deviceCatalog[modelId]?.[kind]?.split('.') ?? [];
  return guides[table]?.[name] ?? [];
}
