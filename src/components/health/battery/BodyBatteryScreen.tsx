/*
 * Draws a full page about today's energy from what one hook, `useBodyBattery`, returns. While that
 * hook is loading, only a spinner stands on the page's ground. After that come the level, the
 * breakdown, the timeline and a fixed explanation, in that order. Level and breakdown both depend
 * on `detail`, which may still be null once loading has ended, while the timeline is a list of its
 * own and has its own text for being empty. The small components below get their data as props and
 * read only language and theme themselves.
 */
import { Stack } from 'expo-router';
import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Spinner } from '@/components/shell/Spinner';
import { DoodleIcon, doodleLevelColor } from '@/components/ui/doodles';
import { DoodleBattery } from '@/components/ui/doodles/DoodleBattery';
import { headerOptions } from '@/components/ui/header';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { WHATS_NEXT_PAGE_BG } from '@/components/ui/whatsNext';
import type { BatteryTimelineItem } from '@/domain/health/batteryTimeline';
import { useBodyBattery } from '@/hooks/health/useBodyBattery';
import { HealthPage } from '../HealthPage';
import { BatteryBreakdown } from './BatteryBreakdown';
import { PaperCard } from './PaperCard';

/** How much energy the day has left, and where the rest of it went. */
export function BodyBatteryScreen() {
  // Called before the loading branch, as hooks must run in the same order on each render.
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  // `isLoading` being false doesn't mean there is a `detail`. With null the level card says that
  // loading failed and the breakdown is left out, but the timeline and the explanation still show.
  const { detail, timeline, isLoading, refresh } = useBodyBattery();
  // Header, spinner view and page all take this one colour, so that nothing changes its ground
  // when loading ends.
  const ground = WHATS_NEXT_PAGE_BG[currentTheme];
  // The header options stand outside the loading branch, so the header has its colour from the
  // first render on.
  return (
    <>
      <Stack.Screen options={{ headerStyle: headerOptions({ ...colors, background: ground }).headerStyle }} />
      {isLoading ? (
        <View style={[styles.loading, { backgroundColor: ground }]}>
          <Spinner size="large" color={colors.textSecondary} />
        </View>
      ) : (
        <HealthPage isOnlyRead ground={ground} onRefresh={refresh}>
          <LevelCard level={detail?.level ?? null} />
          {detail ? <BatteryBreakdown detail={detail} /> : null}
          <PaperCard title={t('health.battery.timeline_title')}>
            {timeline.map((item) => (
              <TimelineRow key={item.key} item={item} />
            ))}
            {timeline.length > 0 ? null : (
              <Text style={[styles.text, { color: colors.textSecondary }]}>
                {t('health.battery.timeline_empty')}
              </Text>
            )}
          </PaperCard>
          <PaperCard title={t('health.battery.about_title')}>
            <Text style={[styles.text, { color: colors.textSecondary }]}>
              {t('health.battery.about_body')}
            </Text>
          </PaperCard>
        </HealthPage>
      )}
    </>
  );
}

/**
 * Null stands for a level that couldn't be loaded, and 0 is a real level. So the checks compare
 * with null: a level of 0 shows "0 %" with the usual caption, and null shows "--" without a
 * percent sign and with the failure text.
 */
function LevelCard({ level }: { level: number | null }) {
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  // `doodleLevelColor` takes a number, so the missing level gets the secondary text colour instead
  // of the colour of some level.
  const color = level === null ? colors.textSecondary : doodleLevelColor(level);
  return (
    <PaperCard style={styles.hero}>
      <DoodleBattery level={level} dark={currentTheme === 'dark'} width={72} />
      <View style={styles.grow}>
        <Text style={[styles.level, { color }]}>
          {level ?? '--'}
          {level === null ? null : (
            <Text style={[styles.percent, { color: colors.textSecondary }]}>{' %'}</Text>
          )}
        </Text>
        <Text style={[styles.text, { color: colors.textSecondary }]}>
          {level === null ? t('health.battery.load_failed') : t('health.battery.level_caption')}
        </Text>
      </View>
    </PaperCard>
  );
}

/**
 * Title and meta are held to one line each, so a long entry is cut off and the rows keep the same
 * height.
 */
function TimelineRow({ item: { icon, title, meta } }: { item: BatteryTimelineItem }) {
  const { colors, currentTheme } = useThemeContext();
  return (
    <View style={styles.row}>
      <DoodleIcon name={icon} size={30} dark={currentTheme === 'dark'} />
      <View style={styles.grow}>
        <Text numberOfLines={1} style={[styles.title, { color: colors.text }]}>
          {title}
        </Text>
        <Text numberOfLines={1} style={[styles.meta, { color: colors.textSecondary }]}>
          {meta}
        </Text>
      </View>
    </View>
  );
}

/**
 * `grow` lets the texts fill what the battery or icon leaves of the row. The level and the meta
 * line use digits of equal width, so that numbers don't shift sideways as they change.
 */
const styles = StyleSheet.create({
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  hero: { flexDirection: 'row', alignItems: 'center', gap: SPACE.xl, padding: SPACE.xl },
  grow: { flex: 1 },
  level: { fontSize: 48, fontWeight: '700', fontVariant: ['tabular-nums'] },
  percent: { fontSize: TEXT_SIZE.large, fontWeight: '500' },
  text: { fontSize: TEXT_SIZE.small, lineHeight: 20 },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m, paddingVertical: SPACE.xs },
  title: { fontSize: TEXT_SIZE.body, fontWeight: '600' },
  meta: { fontSize: TEXT_SIZE.tiny, fontVariant: ['tabular-nums'] },
});
