import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { SPACE, TEXT_SIZE, useThemeContext, withAlpha } from '@/components/ui/theme';
import type { Milestone } from '@/domain/goals/milestone';
import { chosenDay } from '@/domain/time/chosenDay';
import { formatShortDate } from '@/domain/time/dateTexts';

export function MilestoneRow({ milestone, accentColor }: { milestone: Milestone; accentColor: string }) {
  const { locale } = useLocalization();
  const { colors } = useThemeContext();
  const { title, status, targetDate, completedAt } = milestone;
  const isReached = status === 'COMPLETED';
  const when = isReached ? completedAt && new Date(completedAt) : chosenDay(targetDate);
  return (
    <View style={styles.row}>
      <View style={styles.mark}>
        {isReached ? (
          <Glyph family="rounded" name="checkmark-circle" size={18} color={accentColor} />
        ) : (
          <View
            style={[
              styles.dot,
              status === 'IN_PROGRESS'
                ? { backgroundColor: withAlpha(accentColor, 0x80) }
                : { borderWidth: 1.5, borderColor: withAlpha(colors.textSecondary, 0x80) },
            ]}
          />
        )}
      </View>
      <Text
        numberOfLines={1}
        style={[
          styles.title,
          { color: isReached ? colors.textSecondary : colors.text },
          isReached && styles.struck,
        ]}
      >
        {title}
      </Text>
      {when ? (
        <Text style={[styles.date, { color: colors.textSecondary }]}>{formatShortDate(when, locale)}</Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s, minHeight: 28 },
  mark: { width: 20, alignItems: 'center' },
  dot: { width: 14, height: 14, borderRadius: 7 },
  title: { flex: 1, fontSize: TEXT_SIZE.body },
  struck: { textDecorationLine: 'line-through' },
  date: { fontSize: TEXT_SIZE.small, fontVariant: ['tabular-nums'] },
});
