import { type RefObject, useLayoutEffect, useRef } from 'react';
import type { TextInput } from 'react-native';
import type { GrowingFieldProps } from './GrowingField';
import { LimitedInput } from './LimitedInput';

/** A field for several lines that is as high as its text, which a browser does not see to by itself. */
export function GrowingField({ maxHeight, style, value, onPressIn, ...rest }: GrowingFieldProps) {
  const own = useRef<TextInput>(null);
  const { ref = own } = rest;
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new text may need another height.
  useLayoutEffect(() => {
    const field = elementOf(ref);
    if (!field) return;
    const grow = () => {
      field.style.height = '0';
      field.style.height = `${Math.min(field.scrollHeight, maxHeight)}px`;
    };
    grow();
    window.addEventListener('resize', grow);
    return () => window.removeEventListener('resize', grow);
  }, [ref, value, maxHeight]);
  const press = { onPointerDown: onPressIn } as object;
  // Else the key that submits makes a new line, too.
  const submits = !!rest.submitBehavior && rest.submitBehavior !== 'newline';
  return (
    <LimitedInput
      {...rest}
      {...press}
      ref={ref}
      blurOnSubmit={submits}
      multiline
      numberOfLines={1}
      value={value}
      style={style}
    />
  );
}

/** Sets the caret once the field holds its new text. */
export function moveCaret(field: RefObject<TextInput | null>, position: number): void {
  requestAnimationFrame(() => elementOf(field)?.setSelectionRange(position, position));
}

const elementOf = (field: RefObject<TextInput | null>) =>
  field.current as unknown as HTMLTextAreaElement | null;
