import type { ReactElement } from 'react';
import type { RefreshControlProps, StyleProp, ViewStyle } from 'react-native';

export interface PullToRefreshProps {
  refreshing: boolean;
  onRefresh: () => unknown;
  /** The list gives these two: what scrolls, and its place. */
  children?: ReactElement<RefreshControlProps>;
  style?: StyleProp<ViewStyle>;
}
