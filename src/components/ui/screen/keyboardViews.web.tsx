import type { PropsWithChildren } from 'react';

/** A browser makes the page smaller by its keyboard and shows the field in use by itself. */
export { ScrollView as KeyboardAwareScrollView } from 'react-native';

export const KeyboardProvider = ({ children }: PropsWithChildren) => children;
