import { useCallback } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { RecordListScreen } from '@/components/shell/RecordListScreen';
import { ScreenMessage } from '@/components/shell/ScreenMessage';
import { HabitIcon } from '@/components/ui/doodles/HabitIcon';
import { RADIUS, SPACE, TEXT_SIZE, TOUCH_HEIGHT, useThemeContext, withAlpha } from '@/components/ui/theme';
import { useToast } from '@/components/ui/toast';
import type { Habit } from '@/domain/habits/habit';
import { keyOfRecord } from '@/domain/records/recordWrites';
import { useArchive } from '@/hooks/shell/useArchive';
import type { MessageKey } from '@/i18n';
import { failureText } from '@/services/failureText';
import { getArchivedHabits, unarchiveHabit } from '@/sync/habits';

/** The habits that were put away, each with the way back. */
export function ArchivedHabitsScreen() {
  const { t } = useLocalization();
  const { showError } = useToast();
  const report = useCallback(
    (error: unknown, fallback: MessageKey = 'habits.archived.load_failed') =>
      showError(failureText(error) || t(fallback)),
    [showError, t],
  );
  const { items, setItems, load } = useArchive(getArchivedHabits, report);
  const restore = async (habit: Habit) => {
    const without = (all: Habit[] | null) => (all ?? []).filter(({ id }) => id !== habit.id);
    setItems(without);
    try {
      await unarchiveHabit(habit.id);
    } catch (error) {
      setItems((all) => [habit, ...without(all)]);
      report(error, 'habits.archived.restore_failed');
    }
  };
  return (
    <RecordListScreen
      items={items}
      keyOf={keyOfRecord}
      load={load}
      failedText="habits.archived.load_failed"
      empty={<ScreenMessage doodle="box" text={t('habits.archived.empty')} />}
      renderItem={(habit) => <ArchivedHabit habit={habit} onRestore={restore} />}
    />
  );
}

function ArchivedHabit({ habit, onRestore }: { habit: Habit; onRestore: (habit: Habit) => void }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  return (
    <View style={[styles.row, { backgroundColor: colors.card.background }]}>
      <View style={[styles.icon, { borderColor: habit.color }]}>
        <HabitIcon icon={habit.icon} size={28} />
      </View>
      <Text numberOfLines={2} style={[styles.title, { color: colors.text }]}>
        {habit.title}
      </Text>
      <Pressable
        role="button"
        aria-label={`${t('habits.archived.restore')}: ${habit.title}`}
        onPress={() => onRestore(habit)}
        style={({ pressed }) => [
          styles.restore,
          { backgroundColor: withAlpha(colors.text, 0x0d) },
          pressed && { opacity: 0.6 },
        ]}
      >
        <Text style={[styles.restoreText, { color: colors.text }]}>{t('habits.archived.restore')}</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: SPACE.m,
    marginBottom: SPACE.s,
    padding: SPACE.m,
    borderRadius: RADIUS.paper,
  },
  icon: {
    width: 48,
    height: 48,
    borderRadius: 24,
    borderWidth: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  /** A long word on the button goes below rather than leave the title less. */
  title: { flexGrow: 1, flexShrink: 1, flexBasis: 120, fontSize: TEXT_SIZE.field, fontWeight: '600' },
  restore: {
    marginLeft: 'auto',
    minHeight: TOUCH_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: SPACE.l,
    borderRadius: RADIUS.pill,
  },
  restoreText: { fontSize: TEXT_SIZE.small, fontWeight: '600' },
});
