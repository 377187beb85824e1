import type { RefObject } from 'react';
import type { PressableProps, TextInput } from 'react-native';

/** For buttons beside a field: it stays the one that is written in, and the keyboard stays up. */
export const KEEPS_KEYBOARD: PressableProps = {};

/** To be called when a button has done its work and goes. */
export function keepFieldInUse(_field: RefObject<TextInput | null>): void {}
