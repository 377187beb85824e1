/*
 * Loads the consumption statistics on each visit and shows a waiting state, a failure with a
 * retry, or the figures in a scroll view. The figures are read from the store and not from the
 * load hook, which is only told whether there are some already.
 */
import { ListLoading } from '@/components/shell/ListLoading';
import { LoadFailed } from '@/components/shell/LoadFailed';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { PullToRefresh } from '@/components/ui/list';
import { ScreenScroll } from '@/components/ui/screen';
import { useFridgeRefresh } from '@/hooks/household/useFridgeRefresh';
import { useEachVisit } from '@/hooks/shell/useEachVisit';
import { useListLoad } from '@/hooks/shell/useListLoad';
import { useFridgeStatsStore } from '@/store/household/fridgeStats';
import { loadFridgeStats } from '@/sync/household/fridge';
import { FridgeStats } from './FridgeStats';

/** What was eaten this year, as far as the device knows. */
export function FridgeStatsView() {
  const { t } = useLocalization();
  const stats = useFridgeStatsStore((state) => state.stats);
  const { state, failure, refreshing, fetch, refresh } = useListLoad(loadFridgeStats, stats !== null);
  const pull = useFridgeRefresh(refresh);
  useEachVisit(fetch);
  if (state === 'loading') return <ListLoading text={t('fridge.loading')} />;
  // The data decides here, not the failure: once there are figures, a later load that fails leaves
  // them on the screen. The error page is for the case of having nothing to show.
  if (!stats) {
    return (
      <LoadFailed
        title={t('fridge.errors.load_failed')}
        failure={failure}
        text={t('fridge.errors.load_failed_desc')}
        onRetry={fetch}
      />
    );
  }
  return (
    <ScreenScroll refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={pull} />}>
      <FridgeStats data={stats} />
    </ScreenScroll>
  );
}
