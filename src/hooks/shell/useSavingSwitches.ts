import { useRef, useState } from 'react';
import { usersWork } from '@/sync/usersWork';

/**
 * The switches of a screen that save by themselves. One moves at once and rests until `save` has ended; when that fails, it
 * stands as it is stored again.
 */
export function useSavingSwitches<Key extends string>(onFailure: (error: unknown) => void) {
  const [underWay, setUnderWay] = useState<Partial<Record<Key, boolean>>>({});
  const locked = useRef(new Set<Key>());

  async function turn(key: Key, isOn: boolean, save: () => Promise<unknown>): Promise<void> {
    if (locked.current.has(key)) return;
    const isStillThere = usersWork();
    locked.current.add(key);
    setUnderWay((others) => ({ ...others, [key]: isOn }));
    try {
      await save();
    } catch (error) {
      if (isStillThere()) onFailure(error);
    } finally {
      locked.current.delete(key);
      setUnderWay((all) => ({ ...all, [key]: undefined }));
    }
  }

  return {
    isOn: (key: Key, stored: boolean): boolean => underWay[key] ?? stored,
    isSaving: (key: Key): boolean => underWay[key] !== undefined,
    turn,
  };
}
