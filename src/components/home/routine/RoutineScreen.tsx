import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { WhatsNextCard } from '@/components/home/cards/WhatsNextCard';
import { ListLoadFailed } from '@/components/shell/ListLoadFailed';
import { ListLoading } from '@/components/shell/ListLoading';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { DoodleIcon } from '@/components/ui/doodles';
import { PullToRefresh } from '@/components/ui/list';
import { ScreenScroll } from '@/components/ui/screen';
import { RADIUS, SCREEN_EDGE, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { useTodayActivities } from '@/hooks/home/useTodayActivities';
import { loadOpenTasks } from '@/sync/tasks/loadTasks';
import { ActivityRow } from './ActivityRow';

/** Today: the next card, and all that there is to do in its order. */
export function RoutineScreen() {
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  const { items, state, fetch } = useTodayActivities();
  const [isRefreshing, setIsRefreshing] = useState(false);
  async function refresh() {
    setIsRefreshing(true);
    await Promise.all([fetch(), loadOpenTasks(() => true)]);
    setIsRefreshing(false);
  }
  if (state === 'loading') return <ListLoading />;
  return (
    <ScreenScroll
      contentContainerStyle={styles.content}
      refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={refresh} />}
    >
      <WhatsNextCard />
      <View style={[styles.card, { backgroundColor: colors.card.background }]}>
        <Text role="heading" style={[styles.title, { color: colors.text }]}>
          {t('routine.today_flow')}
        </Text>
        {items.map((item) => (
          <ActivityRow key={item.key} item={item} />
        ))}
        {items.length > 0 ? null : state === 'failed' ? (
          <ListLoadFailed
            picture={<DoodleIcon name="alert" size={64} dark={currentTheme === 'dark'} />}
            onRetry={refresh}
          />
        ) : (
          <Text style={[styles.empty, { color: colors.textSecondary }]}>{t('routine.today_empty')}</Text>
        )}
      </View>
    </ScreenScroll>
  );
}

const styles = StyleSheet.create({
  content: { gap: SPACE.l, paddingHorizontal: SCREEN_EDGE, paddingTop: SPACE.s },
  card: { paddingVertical: SPACE.l, borderRadius: RADIUS.paper },
  title: { fontSize: TEXT_SIZE.title, fontWeight: '700', paddingHorizontal: SPACE.l, paddingBottom: SPACE.s },
  empty: { fontSize: TEXT_SIZE.body, paddingHorizontal: SPACE.l, paddingVertical: SPACE.m },
});
