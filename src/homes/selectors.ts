import type { WithHomes } from './state';

export const selectRootId = ({ homes }: WithHomes) => homes.selectedRootId;
export const selectHome = ({ homes }: WithHomes) => homes.locations[homes.selectedRootId ?? ''];
