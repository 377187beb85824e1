import { useEffect } from 'react';
import { type ListLoad, useListLoad } from './useListLoad';

/** `useListLoad` for a screen that is built anew at each visit: the first load begins by itself. */
export function useFirstLoad(load: () => Promise<unknown>, isKnown: boolean): ListLoad {
  const listLoad = useListLoad(load, isKnown);
  const { fetch } = listLoad;
  useEffect(() => {
    void fetch();
  }, [fetch]);
  return listLoad;
}
