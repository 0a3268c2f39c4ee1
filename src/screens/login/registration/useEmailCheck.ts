import { useRef, useState } from 'react';
import { useRequest } from '#/core/store/area/useRequest';
import { useDebouncedValue } from '#/core/utils/hooks/debounce';
import { useDidMountEffect } from '#/core/utils/hooks/effects';
import { isEmail } from '#/core/utils/validation/rules';
import { checkIfEmailExists } from './state';

/** Checks each valid address once typing has paused; `selectTakenEmail` has the result. */
export function useEmailCheck(email: string) {
  const settled = useDebouncedValue(email);
  const check = useRequest();
  // The last address that was sent to be checked, or found invalid.
  const [handled, setHandled] = useState(email);
  const latest = useRef(email);
  useDidMountEffect(async () => {
    latest.current = settled;
    const valid = await isEmail(settled).catch(() => false);
    if (latest.current !== settled) return;
    if (valid) check.send(checkIfEmailExists(settled));
    setHandled(settled);
  }, [settled]);
  return {
    /** The request is running. */
    checking: check.busy,
    /** From the keystroke until the result. A button disabled only by `checking` would lose a press that has begun. */
    pending: email !== handled || check.busy,
  };
}
