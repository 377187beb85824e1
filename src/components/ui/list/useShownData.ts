import { useLayoutEffect, useState } from 'react';

/**
 * The records that a virtualised list is to show. The list changes itself while it renders: a render that React breaks
 * off for a more urgent one would leave it with rows of records that are not there. Set in an effect, new records come
 * in a render of their own that nothing interrupts.
 */
export function useShownData<T>(data: readonly T[]): readonly T[] {
  const [shown, setShown] = useState(data);
  useLayoutEffect(() => setShown(data), [data]);
  return shown;
}
