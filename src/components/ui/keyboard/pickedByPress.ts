import type { ViewProps } from 'react-native';

/**
 * Of a `radiogroup` in which a choice also closes the list, or sends something: in a browser the arrow keys only lead
 * through it, while elsewhere they choose what they reach.
 */
export const pickedByPress = { dataSet: { picked: 'by-press' } } as ViewProps;
