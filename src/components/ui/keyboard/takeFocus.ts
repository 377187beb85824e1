import type { View } from 'react-native';

/** In a browser it lets the keys go on there. A screen reader of a phone finds its own way. */
export function takeFocus(_control: View): void {}
