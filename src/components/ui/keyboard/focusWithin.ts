import type { ViewProps } from 'react-native';

/** Tells a browser's screen whether the keyboard is anywhere in a part of it; a phone has no need of it. */
export const focusWithin = (_onChange: (isWithin: boolean) => void): ViewProps => ({});
