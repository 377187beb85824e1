import { useRef, useState } from 'react';
import { makeMutable, type SharedValue } from 'react-native-reanimated';

/**
 * An animated value that is made by its first use, such as a touch: most are never needed, and each one costs the
 * first drawing of a phone's screen. Null until then; the function makes it and returns it.
 */
export function useLateValue(start: number): [SharedValue<number> | null, () => SharedValue<number>] {
  const made = useRef<SharedValue<number> | null>(null);
  const [value, setValue] = useState<SharedValue<number> | null>(null);
  const inUse = () => {
    // A quick tap uses it twice between two drawings.
    if (made.current) return made.current;
    made.current = makeMutable(start);
    setValue(made.current);
    return made.current;
  };
  return [value, inUse];
}
