// The pages of each dashboard. These hooks select only what the builders read: a live event re-renders no page.
import { useTexts } from '#/core/i18n';
import { useAppSelector } from '#/core/store/rootState';
import { useShallowEqualSelector } from '#/core/utils/hooks/effects';
import { selectHome, selectSelectedLocationId } from '#/homes/selectors';
import { buildKeychainPages } from './keychainPages';
import { buildLocationPages } from './locationPages';

const none: never[] = [];

/** Compares lists by these fields of their entries. The other fields of a list selected this way go stale. */
const equalIn =
  <const Field extends string>(...fields: Field[]) =>
  <Entry extends Partial<Record<Field, unknown>>>(a: readonly Entry[], b: readonly Entry[]) =>
    a === b ||
    (a.length === b.length &&
      a.every((entry, index) => entry === b[index] || fields.every((field) => entry[field] === b[index][field])));

const sameDevices = equalIn('id', 'modelId', 'locationId');
const sameGroups = equalIn('id', 'name');
const sameScenes = equalIn('id', 'name', 'groupId');
const sameCareRules = equalIn('id', 'type');
const sameDoors = equalIn('id', 'modelId', 'floor', 'roomName', 'location');

export function useLocationPages() {
  const t = useTexts();
  const devices = useAppSelector((root) => selectHome(root)?.devices ?? none, sameDevices);
  const groups = useAppSelector((root) => selectHome(root)?.automation.groups ?? none, sameGroups);
  const scenes = useAppSelector((root) => selectHome(root)?.automation.scenes ?? none, sameScenes);
  const aubrelRules = useAppSelector((root) => selectHome(root)?.aubrelRules ?? none, sameCareRules);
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
  const privateDoors = useAppSelector(({ keychain }) => keychain.devices.privateDoors, sameDoors);
  const commonDoors = useAppSelector(({ keychain }) => keychain.devices.commonDoors);
  const widgets = useAppSelector(({ keychain }) => keychain.widgets);
  return buildKeychainPages({ ...widgets, privateDoors, commonDoors }, t);
}
