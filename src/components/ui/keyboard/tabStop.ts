import type { ViewProps } from 'react-native';

/** In a browser the Tab key stops at one control of a group, the arrow keys lead to the others. */
export function tabStop(_isStop: boolean): ViewProps {
  return {};
}
