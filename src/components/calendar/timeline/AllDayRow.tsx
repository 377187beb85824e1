/*
 * Shows whole-day tasks as chips above the columns of a timeline, beside a label as wide as the
 * hour axis. The packing step gives each chip a row and a span of columns; from these come the
 * place of the chips and the height of the area. Up to three rows are shown in full, and more
 * scroll inside that height. Presses and ticks go straight to the parent's callbacks.
 */
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { Gesture, GestureDetector, type GestureType } from 'react-native-gesture-handler';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { FOCUS_INSIDE, useThemeContext } from '@/components/ui/theme';
import { type AllDayChip, packAllDayRows } from '@/domain/calendar/allDayRows';
import { getEventTone } from '@/domain/calendar/eventTone';
import { getTaskColor } from '@/domain/calendar/taskColor';
import type { AllDayItem } from '@/domain/calendar/timelineEvents';
import { isFinished, type Task, type TaskStatus } from '@/domain/tasks/task';
import { TickBox } from '../TickBox';
import { HOUR_AXIS } from './measures';

/**
 * From one row to the next; a chip's box is 2 lower, which leaves the gap between rows.
 */
const PITCH = 24;
const MOST_ROWS = 3;

interface Props {
  /** Waits while a finger scrolls the tasks, when there are more than fit. */
  pull: GestureType;
  days: string[];
  items: AllDayItem[];
  onPress: (task: Task) => void;
  /** Left out where the columns are too narrow for boxes. */
  onToggle?: (taskId: number, status: TaskStatus) => void;
}

/** The tasks of whole days, above the hours; days without any need no room. */
export function AllDayRow({ pull, days, items, onPress, onToggle }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const chips = packAllDayRows(items, days);
  // Must stay below the hooks, which have to run on every render. It also guards `Math.max`
  // further down, which would give -Infinity for no chips.
  if (chips.length === 0) return null;
  const label = t('calendar.all_day');
  // The label may wrap between words but has little width, so one long word decides. "Ganztägig"
  // has 9 letters and gets the smaller type; "All day" keeps the normal one.
  const isLong = label.split(' ').some((word) => word.length > 8);
  // Rows count from 0, so a highest row of 3 means 4 rows, one more than fit.
  const rows = Math.max(...chips.map(({ row }) => row + 1));
  // Makes `pull` wait for the native scrolling. It takes effect when the detector below is
  // mounted, that is, with more than three rows.
  const scroll = Gesture.Native().blocksExternalGesture(pull);
  const drawn = chips.map((chip) => (
    <Chip
      key={chip.task.clientId || chip.task.id}
      chip={chip}
      columns={days.length}
      onPress={onPress}
      onToggle={onToggle}
    />
  ));
  // The chips are placed absolutely and give their parent no height, so both branches set one.
  // Five rows scroll through 5 * 24 = 120 inside a window of 3 * 24 = 72.
  return (
    <View style={styles.row}>
      <Text
        numberOfLines={2}
        maxFontSizeMultiplier={1.2}
        style={[styles.label, isLong && styles.longLabel, { color: colors.textSecondary }]}
      >
        {label}
      </Text>
      {rows > MOST_ROWS ? (
        <GestureDetector gesture={scroll}>
          <ScrollView
            nestedScrollEnabled
            showsVerticalScrollIndicator={false}
            style={{ height: MOST_ROWS * PITCH }}
            contentContainerStyle={{ height: rows * PITCH }}
          >
            {drawn}
          </ScrollView>
        </GestureDetector>
      ) : (
        <View style={[styles.all, { height: rows * PITCH }]}>{drawn}</View>
      )}
    </View>
  );
}

interface ChipProps extends Pick<Props, 'onPress' | 'onToggle'> {
  chip: AllDayChip;
  columns: number;
}

function Chip({ chip: { task, row, from, to }, columns, onPress, onToggle }: ChipProps) {
  const { t } = useLocalization();
  const { currentTheme } = useThemeContext();
  const tone = getEventTone(getTaskColor(task), currentTheme === 'dark');
  const isDone = isFinished(task.status);
  // A title of nothing but spaces counts as missing, both on the chip and in its spoken label.
  const title = task.title.trim() || t('tasks.untitled_task');
  // `to` is included. In a week of 7 columns, a chip in row 2 from column 1 to 2 gets top 48, left
  // 14.29% and width 28.57%; with a single day it fills the whole width.
  const place = {
    top: row * PITCH,
    left: `${(from * 100) / columns}%`,
    width: `${((to - from + 1) * 100) / columns}%`,
  } as const;
  // The tick box stands beside the pressable body and not inside it, so ticking a task off and
  // opening it remain separate targets.
  return (
    <View style={[styles.place, place]}>
      <View style={[styles.chip, { backgroundColor: isDone ? tone.doneFill : tone.fill }]}>
        {onToggle ? <TickBox task={task} size={13} color={tone.box} onToggle={onToggle} /> : null}
        <Pressable
          role="button"
          aria-label={`${title}, ${t('calendar.all_day')}`}
          onPress={() => onPress(task)}
          style={({ pressed }) => [styles.body, pressed && styles.pressed]}
        >
          <Text
            numberOfLines={1}
            maxFontSizeMultiplier={1.2}
            style={[styles.title, { color: isDone ? tone.doneText : tone.text }, isDone && styles.struck]}
          >
            {title}
          </Text>
        </Pressable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingBottom: 4 },
  label: {
    width: HOUR_AXIS,
    paddingRight: 6,
    paddingTop: 4,
    fontSize: 10,
    lineHeight: 12,
    textAlign: 'right',
  },
  longLabel: { fontSize: 9, paddingRight: 4 },
  all: { flex: 1 },
  place: { position: 'absolute', height: PITCH - 2, paddingHorizontal: 2 },
  chip: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 5, paddingLeft: 5, borderRadius: 5 },
  body: { flex: 1, alignSelf: 'stretch', justifyContent: 'center', ...FOCUS_INSIDE },
  title: { fontSize: 12 },
  struck: { textDecorationLine: 'line-through' },
  pressed: { opacity: 0.6 },
});
