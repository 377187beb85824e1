import { memo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { FOCUS_INSIDE, useThemeContext } from '@/components/ui/theme';
import { getEventTone } from '@/domain/calendar/eventTone';
import type { PlacedEvent } from '@/domain/calendar/sideBySide';
import { getTaskColor } from '@/domain/calendar/taskColor';
import { beginMinuteOf } from '@/domain/calendar/taskPlacement';
import { isFinished, type Task, type TaskStatus } from '@/domain/tasks/task';
import { formatMinutes } from '@/domain/time/wallTime';
import { TickBox } from '../TickBox';

/** Below it a block has one line, which says when it begins. */
const TWO_LINES = 36;
/** Below it the box stands above the title. */
const NARROW = 70;
/** With its end, the time needs so much; a box beside it takes a little more. */
const WHOLE_TIME = 76;
const BOX = 18;
/** Below it not even the start can be read whole, and the title has the room. */
const SOME_TIME = 40;
/** Below it no word could be read. */
export const TOO_NARROW = 24;

interface Props {
  place: PlacedEvent;
  /** Of a day, in points. */
  columnWidth: number;
  onPress: (task: Task) => void;
  /** Left out where the columns are too narrow for boxes. */
  onToggle?: (taskId: number, status: TaskStatus) => void;
}

/** A task at its time of day. */
export const EventBlock = memo(function EventBlock({ place, columnWidth, onPress, onToggle }: Props) {
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  const { event, top, height, left, width } = place;
  const { task } = event;
  const tone = getEventTone(getTaskColor(task), currentTheme === 'dark');
  const room = width * columnWidth;
  const isNarrow = room < NARROW;
  const isTall = height >= TWO_LINES;
  const box = onToggle ? BOX : 0;
  const hasWholeTime = room - box >= WHOLE_TIME;
  const hasTime = room >= SOME_TIME;
  const besideTitle = (hasTime ? 22 : 7) + (isNarrow ? box : 0);
  const isDone = isFinished(task.status);
  const title = task.title.trim() || t('tasks.untitled_task');
  const [start, end] = [beginMinuteOf(task), Math.min(event.end, 1440)].map(formatMinutes);
  const titleStyle = [styles.title, { color: isDone ? tone.doneText : tone.text }, isDone && styles.struck];
  const timeStyle = [styles.time, { color: isDone ? tone.doneText : tone.subtext }];
  return (
    <View style={[styles.place, { top, height, left: `${left * 100}%`, width: `${width * 100}%` }]}>
      <View
        style={[
          styles.block,
          isNarrow && isTall && styles.narrow,
          { backgroundColor: isDone ? tone.doneFill : tone.fill, borderColor: colors.background },
        ]}
      >
        {onToggle ? (
          <View style={styles.box}>
            <TickBox task={task} size={13} color={tone.box} isTight={isNarrow} onToggle={onToggle} />
          </View>
        ) : null}
        <Pressable
          role="button"
          aria-label={`${title}, ${start} - ${end}`}
          onPress={() => onPress(task)}
          style={({ pressed }) => [styles.body, isNarrow && styles.narrowBody, pressed && styles.pressed]}
        >
          {room < TOO_NARROW ? null : !isTall ? (
            <Text numberOfLines={1} allowFontScaling={false} style={[titleStyle, isNarrow && styles.cut]}>
              {title}
              {isNarrow ? null : <Text style={timeStyle}>{`  ${start}`}</Text>}
            </Text>
          ) : (
            <>
              <Text
                numberOfLines={Math.max(1, Math.floor((height - besideTitle) / 15))}
                allowFontScaling={false}
                style={titleStyle}
              >
                {title}
              </Text>
              {hasTime ? (
                <Text numberOfLines={1} allowFontScaling={false} style={timeStyle}>
                  {hasWholeTime ? `${start} - ${end}` : start}
                </Text>
              ) : null}
            </>
          )}
        </Pressable>
      </View>
    </View>
  );
}, isSame);

/** Each change of a task places all events anew. */
function isSame({ place: last, ...before }: Props, { place: next, ...after }: Props): boolean {
  return (
    before.columnWidth === after.columnWidth &&
    before.onPress === after.onPress &&
    before.onToggle === after.onToggle &&
    last.event.task === next.event.task &&
    last.top === next.top &&
    last.height === next.height &&
    last.left === next.left &&
    last.width === next.width
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', paddingRight: 2 },
  block: {
    flex: 1,
    flexDirection: 'row',
    overflow: 'hidden',
    borderRadius: 5,
    borderWidth: StyleSheet.hairlineWidth,
  },
  // Its room to touch reaches over the title's beginning.
  box: { zIndex: 1, paddingTop: 3, paddingLeft: 5 },
  body: { flex: 1, paddingHorizontal: 5, paddingTop: 2, paddingBottom: 2, ...FOCUS_INSIDE },
  narrow: { flexDirection: 'column' },
  narrowBody: { paddingHorizontal: 3 },
  title: { fontSize: 12, lineHeight: 15 },
  /** Wider than the block, which cuts it off: dots would take the room of two letters. */
  cut: { width: 400, maxWidth: 400, textAlign: 'left' },
  time: { fontSize: 10.5, lineHeight: 13, fontVariant: ['tabular-nums'] },
  struck: { textDecorationLine: 'line-through' },
  pressed: { opacity: 0.6 },
});
