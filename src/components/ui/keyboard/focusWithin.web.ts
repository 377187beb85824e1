import type { ViewProps } from 'react-native';

/** Tells a browser's screen whether the keyboard is anywhere in a part of it; a phone has no need of it. */
export function focusWithin(onChange: (isWithin: boolean) => void): ViewProps {
  const props = {
    onFocus: () => onChange(true),
    onBlur({ currentTarget, relatedTarget }: FocusEvent) {
      if (!(currentTarget as Element).contains(relatedTarget as Element | null)) onChange(false);
    },
  };
  return props as unknown as ViewProps;
}
