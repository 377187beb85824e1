import { FlashList } from '@shopify/flash-list';
import { useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ListLoading } from '@/components/shell/ListLoading';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ScreenMessage } from '@/components/shell/ScreenMessage';
import { HabitIcon } from '@/components/ui/doodles';
import { PullToRefresh, useKeyedList } from '@/components/ui/list';
import { useScrollEnd } from '@/components/ui/screen';
import {
  RADIUS,
  SCREEN_EDGE,
  SPACE,
  TEXT_SIZE,
  TOUCH_HEIGHT,
  useThemeContext,
  withAlpha,
} from '@/components/ui/theme';
import { useToast } from '@/components/ui/toast';
import type { Habit } from '@/domain/habits/habit';
import type { MessageKey } from '@/i18n';
import { failureText } from '@/services/failureText';
import { getArchivedHabits, unarchiveHabit } from '@/sync/habits';

const NONE: Habit[] = [];
const keyOf = ({ id }: Habit) => String(id);

/** The habits that were put away, each with the way back. */
export function ArchivedHabitsScreen() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const scrollEnd = useScrollEnd();
  const { habits, hasFailed, isRefreshing, load, refresh, restore } = useArchivedHabits();
  const list = useKeyedList(habits ?? NONE, keyOf);
  return (
    <View style={{ flex: 1, backgroundColor: colors.background }}>
      {habits === null ? (
        <ListLoading />
      ) : (
        <FlashList
          {...list}
          refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={refresh} />}
          contentContainerStyle={{
            paddingHorizontal: SCREEN_EDGE,
            paddingTop: SPACE.s,
            paddingBottom: scrollEnd,
          }}
          ListEmptyComponent={
            hasFailed ? (
              <ScreenMessage
                doodle="alert"
                title={t('habits.archived.load_failed')}
                text={t('common.check_network')}
                action={t('common.retry')}
                onAction={load}
              />
            ) : (
              <ScreenMessage doodle="box" text={t('habits.archived.empty')} />
            )
          }
          renderItem={({ item }) => <ArchivedHabit habit={item} onRestore={restore} />}
        />
      )}
    </View>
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
      <Text numberOfLines={1} style={[styles.title, { color: colors.text }]}>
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

function useArchivedHabits() {
  const { t } = useLocalization();
  const { showError } = useToast();
  const [habits, setHabits] = useState<Habit[] | null>(null);
  const [hasFailed, setHasFailed] = useState(false);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const report = useCallback(
    (error: unknown, fallback: MessageKey) => showError(failureText(error) || t(fallback)),
    [showError, t],
  );
  const load = useCallback(async () => {
    try {
      setHabits(await getArchivedHabits());
      setHasFailed(false);
    } catch (error) {
      setHabits((last) => last ?? NONE);
      setHasFailed(true);
      report(error, 'habits.archived.load_failed');
    }
  }, [report]);
  useFocusEffect(
    useCallback(() => {
      void load();
    }, [load]),
  );
  const refresh = async () => {
    setIsRefreshing(true);
    await load();
    setIsRefreshing(false);
  };
  const restore = async (habit: Habit) => {
    const without = (all: Habit[] | null) => (all ?? NONE).filter(({ id }) => id !== habit.id);
    setHabits(without);
    try {
      await unarchiveHabit(habit.id);
    } catch (error) {
      setHabits((all) => [habit, ...without(all)]);
      report(error, 'habits.archived.restore_failed');
    }
  };
  return { habits, hasFailed, isRefreshing, load, refresh, restore };
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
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
  title: { flex: 1, fontSize: TEXT_SIZE.field, fontWeight: '600' },
  restore: {
    minHeight: TOUCH_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: SPACE.l,
    borderRadius: RADIUS.pill,
  },
  restoreText: { fontSize: TEXT_SIZE.small, fontWeight: '600' },
});
