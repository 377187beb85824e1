/*
 * Lays out the profile tab and decides when its figures are fetched anew. Stats and heatmap come
 * from hooks and are handed down to the cards, while the two unread counts are merely refreshed
 * from here. A return to the tab refreshes quietly in the background; a pull refreshes with an
 * indicator and reports failure.
 */
import { useCallback, useState } from 'react';
import { ScrollView } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Spinner } from '@/components/shell/Spinner';
import { HeaderParts } from '@/components/ui/header';
import { PullToRefresh } from '@/components/ui/list';
import { useScrollEnd } from '@/components/ui/screen';
import { useThemeContext } from '@/components/ui/theme';
import { useToast } from '@/components/ui/toast';
import { useTotalDMUnreadCount } from '@/hooks/messages/useTotalDMUnreadCount';
import { useUnreadMessageCount } from '@/hooks/messages/useUnreadMessageCount';
import { useHeatmapData } from '@/hooks/profile/useHeatmapData';
import { useProfileStats } from '@/hooks/profile/useProfileStats';
import { useEachReturn } from '@/hooks/shell/useEachReturn';
import { refreshUser } from '@/services/auth/refreshUser';
import { AccountSummaryCard } from './AccountSummaryCard';
import { Achievements } from './Achievements';
import { AppShortcuts } from './AppShortcuts';
import { MessagesButton, ProfileMenu } from './ProfileHeaderButtons';
import { ProfileHeatmap } from './ProfileHeatmap';
import { profileScreenStyles as styles } from './profileScreenStyles';

/** How far the user has come, and the way to everything that has no tab of its own. */
export function ProfileScreen() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { showError } = useToast();
  const { stats, refreshStats } = useProfileStats();
  const { heatmapData, loading, refreshHeatmapData } = useHeatmapData();
  const { refresh: refreshNews } = useUnreadMessageCount();
  const { refresh: refreshLetters } = useTotalDMUnreadCount();
  const [refreshing, setRefreshing] = useState(false);

  // The tab stays mounted for days. What is known is shown at once, and the newest comes behind it.
  useEachReturn(
    useCallback(() => {
      // None of these is waited for. A failed heatmap request is swallowed because nobody asked
      // for it, whereas the same failure after a pull is told in a toast. The user and the stats
      // are not asked for here, only in handleRefresh.
      void refreshNews();
      void refreshLetters();
      refreshHeatmapData().catch(() => undefined);
    }, [refreshNews, refreshLetters, refreshHeatmapData]),
  );

  // The three requests run side by side. The first failure ends the waiting and brings one toast,
  // however many fail, while the remaining requests still run on.
  const handleRefresh = async () => {
    setRefreshing(true);
    try {
      await Promise.all([refreshUser(), refreshHeatmapData(), refreshStats()]);
    } catch {
      showError(t('common.refresh_failed'), t('common.check_network'));
    }
    // Reached after success and failure alike, since the catch above does not throw again;
    // otherwise the indicator would keep turning.
    setRefreshing(false);
  };

  // Without loaded heatmap data, once loading is over, an empty object stands in, so the card
  // shows an empty half year instead of vanishing.
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={handleRefresh} />}
      style={{ backgroundColor: colors.background }}
      contentContainerStyle={[styles.content, { paddingBottom: useScrollEnd() }]}
    >
      <HeaderParts left={<MessagesButton />} right={<ProfileMenu />} />
      <AccountSummaryCard style={styles.account} />
      {loading ? (
        <Spinner color={colors.textSecondary} style={styles.loading} />
      ) : (
        <ProfileHeatmap data={heatmapData ?? {}} />
      )}
      <Achievements stats={stats} />
      <AppShortcuts />
    </ScrollView>
  );
}
