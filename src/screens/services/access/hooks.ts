import { useState } from 'react';
import type { AmsAccessPoint } from '#/core/api/records';
import { useAppSelector } from '#/core/store/rootState';
import { useLoadOnFocus } from '#/core/utils/hooks/useLoadOnFocus';
import { fetchOrganization } from '#/homes/access';
import { useLocation } from '#/homes/hooks';
import { selectRootId } from '#/homes/selectors';
import type { AmsPartnerParams } from './routes';

const none: AmsAccessPoint[] = [];

/** The selected home's access management data. A profile in the route's params wins over the location's. */
export function useAmsHome(params?: AmsPartnerParams) {
  const locationId = useAppSelector(selectRootId) ?? '';
  const location = useLocation((home) => home.location);
  const accessPoints = useLocation((home) => home.ams.accessPoints) ?? none;
  const amsOrganizationProfileId = params?.amsOrganizationProfileId ?? location?.amsOrganizationProfileId;
  return { location, accessPoints, scope: { locationId, amsOrganizationProfileId } };
}

/** The organisation that owns the selected home, fetched when the screen opens. */
export function useOrganization() {
  const { location } = useAmsHome();
  const organization = useLocation((home) => home.organization);
  const request = location?.organizationId && fetchOrganization(location.id, location.organizationId);
  const { busy } = useLoadOnFocus(request, { once: true });
  return { organization, busy };
}

/** Whether to cover a screen that opened `empty`: only until its first load has ended. */
export function useInitialLoader(empty: boolean, busy: boolean) {
  const [shown, setShown] = useState(empty);
  if (shown && !busy) setShown(false);
  return shown;
}
