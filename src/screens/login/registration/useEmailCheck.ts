import { useRequest } from '#/core/store/area/useRequest';
import { useDebouncedValue } from '#/core/utils/hooks/debounce';
import { useDidMountEffect } from '#/core/utils/hooks/effects';
import { isEmail } from '#/core/utils/validation/rules';
import { checkIfEmailExists } from './state';

/** Checks each valid address once typing has paused; `selectTakenEmail` has the result. True while a check runs. */
export function useEmailCheck(email: string) {
  const settled = useDebouncedValue(email);
  const check = useRequest();
  useDidMountEffect(async () => {
    if (await isEmail(settled)) check.send(checkIfEmailExists(settled));
  }, [settled]);
  return check.busy;
}
