import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Spinner } from '@/components/shell/Spinner';
import { Glyph } from '@/components/ui/glyphs';
import { FOCUS_INSIDE, RADIUS, SPACE, TEXT_SIZE, TOUCH_HEIGHT, useThemeContext } from '@/components/ui/theme';
import { checkInDays, formatGroupHeader } from '@/domain/habits/checkInDays';
import type { HabitLogEntry } from '@/domain/habits/habit';
import { useToday } from '@/hooks/calendar/useToday';
import { habitDetailStyles } from '../habitDetailStyles';
import { HabitCheckInHistoryItem } from './HabitCheckInHistoryItem';

interface Props {
  entries: readonly HabitLogEntry[];
  loading: boolean;
  loadingMore: boolean;
  hasMore: boolean;
  /** Why there is nothing. */
  error?: string;
  totalCount?: number;
  habitColor: string;
  onLoadMore: () => void;
  onBackfillPress: () => void;
  onNoteUpdated: (entryId: number, note: string | null) => void;
}

/** A habit's check-ins by their days, and the way to add one that was forgotten. */
export function HabitCheckInHistory(props: Props) {
  const { entries, loading, loadingMore, hasMore, totalCount, habitColor, onNoteUpdated } = props;
  const { t, locale } = useLocalization();
  const { colors } = useThemeContext();
  const today = useToday();
  const secondary = { color: colors.textSecondary };
  return (
    <View style={[habitDetailStyles.card, { backgroundColor: colors.card.background }]}>
      <View style={habitDetailStyles.header}>
        <Text role="heading" style={[habitDetailStyles.title, { color: colors.text }]}>
          {t('habits.history.title')}
        </Text>
        {totalCount ? (
          <Text style={[styles.total, secondary]}>{t('habits.history.total', { count: totalCount })}</Text>
        ) : null}
      </View>
      <Pressable
        role="button"
        onPress={props.onBackfillPress}
        style={({ pressed }) => [styles.backfill, { borderColor: habitColor }, pressed && styles.pressed]}
      >
        <Glyph family="rounded" name="add" size={18} color={habitColor} />
        <Text style={[styles.action, { color: colors.text }]}>{t('habits.history.backfill')}</Text>
      </Pressable>
      {loading && entries.length === 0 ? (
        <Spinner color={habitColor} style={styles.waiting} />
      ) : entries.length === 0 ? (
        <Text style={[styles.empty, secondary]}>{props.error ?? t('habits.history.empty')}</Text>
      ) : (
        checkInDays(entries).map(({ logDate, entries: ofDay }) => (
          <View key={logDate} style={styles.day}>
            <Text role="heading" aria-level={3} style={[styles.date, secondary]}>
              {formatGroupHeader(logDate, today, locale, t)}
            </Text>
            {ofDay.map((entry) => (
              <HabitCheckInHistoryItem
                key={entry.id}
                entry={entry}
                habitColor={habitColor}
                onNoteUpdated={onNoteUpdated}
              />
            ))}
          </View>
        ))
      )}
      {hasMore && !loading ? (
        <Pressable
          role="button"
          aria-busy={loadingMore}
          disabled={loadingMore}
          onPress={props.onLoadMore}
          style={({ pressed }) => [styles.more, pressed && styles.pressed]}
        >
          {loadingMore ? (
            <Spinner size="small" color={habitColor} />
          ) : (
            <Text style={[styles.action, secondary]}>{t('habits.history.load_more')}</Text>
          )}
        </Pressable>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  total: { fontSize: TEXT_SIZE.small },
  backfill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACE.s,
    minHeight: TOUCH_HEIGHT,
    borderWidth: 1.5,
    borderStyle: 'dashed',
    borderRadius: RADIUS.small,
    ...FOCUS_INSIDE,
  },
  action: { fontSize: TEXT_SIZE.body, fontWeight: '600' },
  pressed: { opacity: 0.6 },
  waiting: { paddingVertical: SPACE.xl },
  empty: { paddingVertical: SPACE.l, fontSize: TEXT_SIZE.body, textAlign: 'center' },
  day: { gap: SPACE.m, marginTop: SPACE.xs },
  date: { fontSize: TEXT_SIZE.tiny, fontWeight: '700', letterSpacing: 0.4, textTransform: 'uppercase' },
  more: { minHeight: TOUCH_HEIGHT, alignItems: 'center', justifyContent: 'center', ...FOCUS_INSIDE },
});
