import type { ViewProps } from 'react-native';

/** What people who hear a control are told after its name. */
export const described = (text: string): ViewProps => ({ accessibilityValue: { text } });
