import { memo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { RADIUS, SERIF_FONT, SPACE, useThemeContext } from '@/components/ui/theme';
import { getEntryDateKey, getEntryKey, type JournalEntry } from '@/domain/reports/journal';
import { extractCoverUrl, getSpareCover, getWeeklyCover } from '@/domain/reports/journalCover';
import { getEntryExcerpt } from '@/domain/reports/journalText';
import { reportShortDay, reportWeek } from '@/domain/reports/reportDates';
import { ReportCover } from '../ReportCover';

interface Props {
  entry: JournalEntry;
  onPress: (entry: JournalEntry) => void;
}

/** One report, like a page of a diary: its picture, how it begins, and its date. */
export const JournalCard = memo(function JournalCard({ entry, onPress }: Props) {
  const { t, locale } = useLocalization();
  const { colors } = useThemeContext();
  const day = getEntryDateKey(entry);
  const cover = entry.type === 'daily' ? extractCoverUrl(entry.report.content, day) : getWeeklyCover(day);
  const date = entry.type === 'daily' ? reportShortDay(day, locale) : reportWeek(day, locale);
  return (
    <Pressable
      role="button"
      onPress={() => onPress(entry)}
      style={({ pressed }) => [
        styles.card,
        { backgroundColor: colors.card.background, borderColor: colors.card.border },
        pressed && styles.pressed,
      ]}
    >
      <ReportCover source={cover} spare={getSpareCover(day)} recyclingKey={getEntryKey(entry)} />
      <View style={styles.texts}>
        <Text numberOfLines={5} style={[styles.excerpt, { color: colors.text }]}>
          {getEntryExcerpt(entry) || t('journal.empty_excerpt')}
        </Text>
        <View style={styles.foot}>
          <Text style={[styles.small, { color: colors.textSecondary }]}>{t('journal.byline')}</Text>
          <Text style={[styles.small, { color: colors.textSecondary }]}>{date}</Text>
        </View>
      </View>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  card: { borderRadius: RADIUS.card, borderWidth: StyleSheet.hairlineWidth, overflow: 'hidden' },
  pressed: { opacity: 0.86 },
  texts: { gap: SPACE.m, padding: SPACE.l },
  excerpt: { fontFamily: SERIF_FONT, fontSize: 16, lineHeight: 24 },
  foot: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: SPACE.s },
  small: { fontSize: 14 },
});
