// The pages of each dashboard. These hooks select only what the builders read: a live event re-renders no page.
import { useTexts } from '#/core/i18n';
import { type RootState, useAppSelector } from '#/core/store/rootState';
import { useShallowEqualSelector } from '#/core/utils/hooks/effects';
import { selectHome, selectSelectedLocationId } from '#/homes/selectors';
import { buildKeychainPages } from './keychainPages';
import { buildLocationPages } from './locationPages';

const none: never[] = [];

/** Selects a list, and keeps returning the same one until one of its entries' `fields` changes. */
const useListOf = <Entry, Field extends keyof Entry>(
  select: (root: RootState) => readonly Entry[] | undefined,
  fields: readonly Field[],
): readonly Pick<Entry, Field>[] =>
  useAppSelector(
    (root) => select(root) ?? none,
    (a, b) =>
      a === b ||
      (a.length === b.length &&
        a.every((entry, index) => entry === b[index] || fields.every((field) => entry[field] === b[index][field]))),
  );

export function useLocationPages() {
  const t = useTexts();
  const devices = useListOf((root) => selectHome(root)?.devices, ['id', 'modelId', 'locationId']);
  const groups = useListOf((root) => selectHome(root)?.automation.groups, ['id', 'name']);
  const scenes = useListOf((root) => selectHome(root)?.automation.scenes, ['id', 'name', 'groupId']);
  const aubrelRules = useListOf((root) => selectHome(root)?.aubrelRules, ['id', 'type']);
  const rest = useShallowEqualSelector((root) => {
    const home = selectHome(root);
    return {
      widgets: home?.widgets,
      location: home?.location,
      rules: home?.automation.rules,
      userRoleAtLocation: home?.userRoleAtLocation,
      selectedLocationId: selectSelectedLocationId(root),
    };
  });
  return buildLocationPages({ ...rest, devices, groups, scenes, aubrelRules }, t);
}

export function useKeychainPages() {
  const t = useTexts();
  const privateDoors = useListOf(
    ({ keychain }) => keychain.devices.privateDoors,
    ['id', 'modelId', 'floor', 'roomName', 'location'],
  );
  const commonDoors = useAppSelector(({ keychain }) => keychain.devices.commonDoors);
  const widgets = useAppSelector(({ keychain }) => keychain.widgets);
  return buildKeychainPages({ ...widgets, privateDoors, commonDoors }, t);
}
