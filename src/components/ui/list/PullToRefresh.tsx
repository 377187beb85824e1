import { RefreshControl } from 'react-native';
import { useThemeContext } from '@/components/ui/theme';
import type { PullToRefreshProps } from './pullToRefreshProps';

/** For the `refreshControl` of whatever scrolls: pulled down at its top, it asks for the newest state. */
export function PullToRefresh({ refreshing, onRefresh, enabled = true, ...rest }: PullToRefreshProps) {
  const { colors } = useThemeContext();
  return (
    <RefreshControl
      {...rest}
      enabled={enabled}
      refreshing={refreshing}
      onRefresh={onRefresh}
      tintColor={colors.button.primary}
      colors={[colors.button.primary]}
      progressBackgroundColor={colors.card.background}
    />
  );
}
