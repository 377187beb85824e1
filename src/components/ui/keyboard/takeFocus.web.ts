import type { View } from 'react-native';

/** In a browser it lets the keys go on there. A screen reader of a phone finds its own way. */
export const takeFocus = (control: View): void => control.focus();
