/*
 * Maps each rule type to what the shared screens need for it: text keys, route names, a function
 * that opens the edit screen and one that updates a rule. Callers index the table by a rule's type
 * without a check, so a new type needs an entry here. `showOverview` takes its route from the same
 * table, and `useAubrelRules` supplies the rules to which the entries are applied.
 */
import { AubrelRuleType } from '#/core/enums';
import { NavigationService } from '#/core/navigation';
import { useAppSelector } from '#/core/store/rootState';
import { useLoadOnFocus } from '#/core/utils/hooks/useLoadOnFocus';
import {
  fetchAubrelRules,
  selectAubrelRules,
  selectRootId,
  updateAubrelMovementRule,
  updateAubrelRoomOccupancyRule,
  updateAubrelTemperatureRule,
} from '#/homes';

/** What differs between the kinds of rule, in the order in which the service lists them. */
export const ruleKinds = {
  [AubrelRuleType.Movement]: {
    label: 'lackOfMovement',
    texts: 'screens.aubrel.movement.overview',
    overview: 'AubrelMovementOverview',
    setup: 'AubrelMovementSetup',
    edit: (ruleId: string) => NavigationService.navigate('AubrelMovementEditRule', { ruleId }),
    update: updateAubrelMovementRule,
  },
  [AubrelRuleType.RoomOccupancy]: {
    label: 'roomOccupancy',
    texts: 'screens.aubrel.roomOccupancy.overview',
    overview: 'AubrelRoomOccupancyOverview',
    setup: 'AubrelRoomOccupancySetup',
    edit: (ruleId: string) => NavigationService.navigate('AubrelRoomOccupancyEditRule', { ruleId }),
    update: updateAubrelRoomOccupancyRule,
  },
  [AubrelRuleType.Temperature]: {
    label: 'roomTemperature',
    texts: 'screens.aubrel.temperature.overview',
    overview: 'AubrelTemperatureOverview',
    setup: 'AubrelTemperatureSetup',
    // This route calls its parameter `id`, while the other two edit routes take `ruleId`.
    edit: (id: string) => NavigationService.navigate('AubrelTemperatureEditRule', { id }),
    update: updateAubrelTemperatureRule,
  },
} as const;

export const showOverview = (type: AubrelRuleType) => NavigationService.navigate(ruleKinds[type].overview);

/** The selected home's rules, fetched again whenever the screen gains focus. */
export function useAubrelRules() {
  const locationId = useAppSelector(selectRootId);
  // Without a selected home, the empty id is passed on in place of a request. The result below is
  // read from the store, so rules that are already there can show before the fetch ends.
  useLoadOnFocus(locationId && fetchAubrelRules(locationId));
  return useAppSelector(selectAubrelRules);
}
