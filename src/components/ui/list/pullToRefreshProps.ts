import type { ReactElement } from 'react';
import type { RefreshControlProps, StyleProp, ViewStyle } from 'react-native';

export interface PullToRefreshProps {
  refreshing: boolean;
  onRefresh: () => unknown;
  /** Off while something else follows the finger. */
  enabled?: boolean;
  /** The list gives these two: what scrolls, and its place. */
  children?: ReactElement<RefreshControlProps>;
  style?: StyleProp<ViewStyle>;
}
