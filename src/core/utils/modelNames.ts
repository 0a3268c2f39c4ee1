import type { TextKey } from '#/core/i18n';

type NameKey = (modelId: string) => TextKey | undefined;

let nameKey: NameKey = () => undefined;
/** Called by the device catalog, which knows the models: the text key of a model's name, nothing for one it lacks. */
export function provideModelNames(find: NameKey) {
  nameKey = find;
}
export const modelNameKey: NameKey = (modelId) => nameKey(modelId);
export const unknownModelNameKey: TextKey = 'devices.unknown.displayName';
