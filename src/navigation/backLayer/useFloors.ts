import { useAppSelector } from '#/core/store/rootState';
import { useLocation } from '#/homes/hooks';
import type { Room } from '#/homes/records';
import { selectHome } from '#/homes/selectors';
import { selectOccupiedRooms, shownFloors } from './locations';

/** The selected home's floors and rooms, as the back layer shows them. A device's state change does not re-render. */
export function useFloors() {
  const tree = useLocation((home) => home.location);
  const emptyRoomsVisible = useAppSelector((state) => selectHome(state)?.emptyLocationsVisible ?? false);
  const occupied = useAppSelector(selectOccupiedRooms);
  const isEmpty = ({ id }: Room) => !occupied.includes(id);
  return {
    floors: shownFloors(tree, (room) => emptyRoomsVisible || !isEmpty(room)),
    hasEmptyRooms: shownFloors(tree, isEmpty).length > 0,
    emptyRoomsVisible,
  };
}
