import { useEffect, useRef } from 'react';
import type { TextInput } from 'react-native';

/** A field that takes the keyboard at each new call; 0 is none. */
export function useCalledField(call: number) {
  const field = useRef<TextInput>(null);
  useEffect(() => {
    if (call > 0) field.current?.focus();
  }, [call]);
  return field;
}
