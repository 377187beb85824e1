import type { RefObject } from 'react';
import type { TextInput, TextInputProps } from 'react-native';
import { LimitedInput } from './LimitedInput';

export interface GrowingFieldProps extends TextInputProps {
  ref?: RefObject<TextInput | null>;
  /** The field grows with its text up to here, then it scrolls. */
  maxHeight: number;
}

/** A field for several lines that is as high as its text. */
export function GrowingField({ maxHeight, style, ...rest }: GrowingFieldProps) {
  return <LimitedInput {...rest} multiline style={[style, { maxHeight }]} />;
}

/** Sets the caret once the field holds its new text. */
export function moveCaret(field: RefObject<TextInput | null>, position: number): void {
  requestAnimationFrame(() => field.current?.setSelection(position, position));
}
