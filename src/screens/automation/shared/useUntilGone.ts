import { useEffect, useEffectEvent, useState } from 'react';
import { NavigationService } from '#/core/navigation';
import { useFocusCheck, useScreenFocused } from '#/core/navigation/useScreenFocused';

/**
 * Closes the screen once its `record` has left the store, whoever deleted it; a covered screen closes when it is
 * focused again. Returns the last known record, for the closing transition.
 */
export function useUntilGone<Record>(record: Record | undefined, required = true) {
  const [last, setLast] = useState(record);
  if (record !== undefined && record !== last) setLast(record);

  const gone = required && record === undefined;
  const focused = useScreenFocused();
  const isFocused = useFocusCheck();
  const close = useEffectEvent(() => isFocused() && NavigationService.pop());
  useEffect(() => {
    if (gone && focused) close();
  }, [gone, focused]);
  return record ?? last;
}
