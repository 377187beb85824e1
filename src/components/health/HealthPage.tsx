import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { PullToRefresh } from '@/components/ui/list';
import { useScrollEnd } from '@/components/ui/screen';
import { KeyboardAwareScrollView } from '@/components/ui/screen/keyboardViews';
import { PAGE_BG_LIGHT, SCREEN_EDGE, SPACE, useThemeContext } from '@/components/ui/theme';

interface Props {
  /** Left out, the page can't be pulled. */
  onRefresh?: () => Promise<unknown>;
  /** Room for what floats above the page's foot. */
  extraEnd?: number;
  /** Nothing on it can be pressed, so the page itself takes the keys that scroll. */
  isOnlyRead?: boolean;
  /** Whoever writes on it must see what they write over the keyboard. */
  hasFields?: boolean;
  /** The page's colour; left out, that of the health screens. */
  ground?: string;
  children: ReactNode;
}

/** A page of cards about the user's health. */
export function HealthPage(props: Props) {
  const { onRefresh, extraEnd = 0, isOnlyRead, hasFields, ground, children } = props;
  const [refreshing, setRefreshing] = useState(false);
  const usual = useHealthGround();
  const end = useScrollEnd();
  const refresh = async () => {
    setRefreshing(true);
    await onRefresh?.();
    setRefreshing(false);
  };
  const page = {
    showsVerticalScrollIndicator: false,
    ...(isOnlyRead && { tabIndex: 0 as const }),
    refreshControl: onRefresh ? <PullToRefresh refreshing={refreshing} onRefresh={refresh} /> : undefined,
    style: { backgroundColor: ground ?? usual },
    contentContainerStyle: [styles.content, { paddingBottom: end + extraEnd }],
    children,
  };
  if (!hasFields) return <ScrollView {...page} />;
  return <KeyboardAwareScrollView bottomOffset={SPACE.xl} keyboardShouldPersistTaps="handled" {...page} />;
}

/** Behind the cards, and behind the header above them. */
export function useHealthGround(): string {
  const { colors, currentTheme } = useThemeContext();
  return currentTheme === 'dark' ? colors.background : PAGE_BG_LIGHT;
}

const styles = StyleSheet.create({
  content: { gap: SPACE.m, paddingHorizontal: SCREEN_EDGE, paddingTop: SPACE.s },
});
