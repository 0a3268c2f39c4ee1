import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { formatMessage } from '#/core/i18n';
import { NavigationService } from '#/core/navigation';
import { useFocusCheck } from '#/core/navigation/useScreenFocused';
import { systemAlert } from '#/platform/alert';
import { type Position, position } from '#/platform/position';
import { runtime } from '#/platform/runtime';
import { type LookUp, lookUp } from './lookUp';

/** Undefined if Android refuses the permission. On iOS a refusal rejects, like any other position error. */
async function firstPosition() {
  if (runtime.os === 'android' && !(await position.requestPermission().catch(() => false))) return undefined;
  return position.current({ timeout: 5000, maximumAge: 1000 });
}

/** The phone's position when the screen opened. If it cannot be had, the address form opens instead. */
export function useFirstPosition() {
  const isFocused = useFocusCheck();
  const [center, setCenter] = useState<Position>();
  const onFailure = useEffectEvent(() => {
    if (!isFocused()) return;
    NavigationService.navigate('AddressDetails');
    systemAlert({
      title: formatMessage('screens.mapView.locationErrorAlertTitle'),
      message: formatMessage('screens.mapView.locationErrorAlertMessage'),
    });
  });
  useEffect(() => {
    firstPosition().then(setCenter, () => onFailure());
  }, []);
  return center;
}

/** The address under the pin. `address` is that of the last successful look-up. */
export function useMapAddress() {
  const [found, setFound] = useState<Partial<LookUp>>({});
  const [loading, setLoading] = useState(false);
  const lookUps = useRef(0);

  async function onSettled(center: Position) {
    lookUps.current += 1;
    const own = lookUps.current;
    setLoading(true);
    const result = await lookUp(center);
    if (own !== lookUps.current) return;
    setFound((previous) => ({ ...previous, ...result }));
    setLoading(false);
  }
  return { ...found, loading, onChange: () => setLoading(true), onSettled };
}
