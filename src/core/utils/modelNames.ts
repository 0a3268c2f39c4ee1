import type { TextKey } from '#/core/i18n';

type NameKey = (modelId: string) => TextKey | undefined;

let nameKey: NameKey = () => undefined;
/** The device catalog registers its lookup from model id to name key here, as core cannot import it. */
export function provideModelNames(find: NameKey) {
  nameKey = find;
}
export const modelNameKey: NameKey = (modelId) => nameKey(modelId);
export const unknownModelNameKey: TextKey = 'devices.unknown.displayName';
