import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch } from 'react-redux';
import type { OrganizationResponse } from '#/core/api/requests';
import type { OrganizationCountryCode } from '#/core/enums';
import { RemoteErrorCode } from '#/core/errors';
import { dispatchRequest } from '#/core/store/area/outcome';
import { showError } from '#/core/utils/snackbar';
import { clearOrganizationData } from '../state/areas';
import { validateOrganizationNumber } from '../state/requests';
import { hasAllowedLength } from './form';

const CHECK_DELAY = 500;
const fieldErrors: number[] = [RemoteErrorCode.ORGANIZATION_NOT_FOUND, RemoteErrorCode.ORGANIZATION_NUMBER_INVALID];

type Query = { country: OrganizationCountryCode; number: string };
type Check = { query?: Query; running?: boolean; error?: number };

/** Looks an organisation number up once the user has stopped typing. Call `restart` at each edit of number or country. */
export function useNumberCheck(onFound: (organization: OrganizationResponse) => void) {
  const dispatch = useDispatch();
  const [{ query, running = false, error }, setCheck] = useState<Check>({});
  const found = useEffectEvent(onFound);

  useEffect(() => {
    dispatch(clearOrganizationData());
  }, [dispatch]);

  useEffect(() => {
    if (!query) return;
    let stale = false;
    const timer = setTimeout(async () => {
      setCheck({ query, running: true });
      const { result, error } = await dispatchRequest(
        dispatch,
        validateOrganizationNumber(query.country, query.number),
      );
      if (stale) return;
      if (error !== null && fieldErrors.includes(error)) return setCheck({ error });
      setCheck({});
      if (error !== null) showError(error);
      else if (result) found(result);
    }, CHECK_DELAY);
    return () => {
      stale = true;
      clearTimeout(timer);
    };
  }, [query, dispatch]);

  function restart(country: OrganizationCountryCode, number: string) {
    dispatch(clearOrganizationData());
    setCheck(hasAllowedLength(country, number) ? { query: { country, number } } : {});
  }

  return {
    restart,
    running,
    /** The code whose text belongs under the number. */
    error,
    /** A check is due or running, or the backend refused the number. */
    blocksNext: query !== undefined || error === RemoteErrorCode.ORGANIZATION_NUMBER_INVALID,
  };
}
