import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { DoodleIcon } from '@/components/ui/doodles';
import { FOCUS_INSIDE, RADIUS, SPACE, useThemeContext, withAlpha } from '@/components/ui/theme';
import { formatFocusDuration } from '@/domain/focus/durationTexts';
import type { TimelineEntry } from '@/domain/focus/historyTimeline';
import { getEmojiFromIcon } from '@/domain/vocabulary';
import type { Translate } from '@/i18n';

interface Props {
  entry: TimelineEntry;
  /** A session is called by its task, where not all belong to the same one. */
  showTaskTitle?: boolean;
  /** Notes have nothing to correct. */
  onPress?: () => void;
}

export function TimelineRow({ entry, showTaskTitle = false, onPress }: Props) {
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  const { doodle, title, texts } = partsOf(entry, showTaskTitle, t);
  const surface = { backgroundColor: withAlpha(colors.text, 0x0a) };
  const content = (
    <>
      <DoodleIcon name={doodle} size={30} dark={currentTheme === 'dark'} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={[styles.title, { color: colors.text }]}>
          {title}
        </Text>
        {texts.map((text, place) => (
          <Text
            // biome-ignore lint/suspicious/noArrayIndexKey: a line is known by its place
            key={place}
            numberOfLines={onPress ? 2 : undefined}
            style={[styles.text, { color: colors.textSecondary }]}
          >
            {text}
          </Text>
        ))}
      </View>
    </>
  );
  if (!onPress) return <View style={[styles.row, surface]}>{content}</View>;
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.row, surface, pressed && { opacity: 0.6 }]}
    >
      {content}
    </Pressable>
  );
}

function partsOf(entry: TimelineEntry, showTaskTitle: boolean, t: Translate) {
  if (entry.kind === 'note') {
    const { habit, task, subject, content } = entry.comment;
    const title = habitTitle(habit) || task?.title || subject || t('tasks.completion_note.note_label');
    return { doodle: 'pencil' as const, title, texts: [content] };
  }
  const { habit, task, mode, elapsedSec, summary } = entry.record;
  const taskTitle = showTaskTitle ? task?.title : '';
  return {
    doodle: mode === 'countup' ? ('clock' as const) : ('hourglass' as const),
    title: habitTitle(habit) || taskTitle || t(`tasks.detail.mode_labels.${mode}`),
    texts: [formatFocusDuration(elapsedSec), ...(summary ? [summary] : [])],
  };
}

const habitTitle = (habit: { icon: string | null; title: string } | null) =>
  habit && `${getEmojiFromIcon(habit.icon)} ${habit.title}`;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    minHeight: 56,
    paddingHorizontal: SPACE.m,
    paddingVertical: 10,
    borderRadius: RADIUS.small,
    ...FOCUS_INSIDE,
  },
  texts: { flex: 1, gap: 2 },
  title: { fontSize: 15, lineHeight: 21, fontWeight: '600' },
  text: { fontSize: 13, lineHeight: 19 },
});
