import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';
import { ListLoading } from '@/components/shell/ListLoading';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ScreenMessage } from '@/components/shell/ScreenMessage';
import { PullToRefresh } from '@/components/ui/list';
import { ScreenScroll } from '@/components/ui/screen';
import { useListLoad } from '@/hooks/shell/useListLoad';
import { failureText } from '@/services/failureText';
import { useFridgeStatsStore } from '@/store/household/fridgeStats';
import { loadFridgeStats } from '@/sync/household/fridge';
import { FridgeStats } from './FridgeStats';

/** What was eaten this year, as far as the device knows. */
export function FridgeStatsView() {
  const { t } = useLocalization();
  const stats = useFridgeStatsStore((state) => state.stats);
  const { state, failure, refreshing, fetch, refresh } = useListLoad(loadFridgeStats, stats !== null);
  useFocusEffect(
    useCallback(() => {
      void fetch();
    }, [fetch]),
  );
  if (state === 'loading') return <ListLoading text={t('fridge.loading')} />;
  if (!stats) {
    return (
      <ScreenMessage
        doodle="alert"
        title={t('fridge.errors.load_failed')}
        text={failureText(failure) || t('fridge.errors.load_failed_desc')}
        action={t('common.retry')}
        onAction={() => void fetch()}
      />
    );
  }
  const isEmpty = stats.totalConsumptions === 0;
  return (
    <ScreenScroll
      contentContainerStyle={isEmpty && { flexGrow: 1 }}
      refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={refresh} />}
    >
      {isEmpty ? (
        <ScreenMessage
          doodle="fridge"
          title={t('fridge.empty_stats_title')}
          text={t('fridge.empty_stats_subtitle')}
        />
      ) : (
        <FridgeStats data={stats} />
      )}
    </ScreenScroll>
  );
}
