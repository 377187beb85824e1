import type { RefObject } from 'react';
import type { PressableProps, TextInput } from 'react-native';

/** For buttons beside a field: it stays the one that is written in, and the keyboard stays up. */
export const KEEPS_KEYBOARD = {
  onMouseDown: (event: MouseEvent) => event.preventDefault(),
} as PressableProps;

/** To be called when a button has done its work and goes: whoever reached it by the Tab key would be nowhere. */
export function keepFieldInUse(field: RefObject<TextInput | null>): void {
  if (document.activeElement?.matches('[role="button"]')) field.current?.focus();
}
