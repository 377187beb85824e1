/*
 * Shows which task is being supervised and opens a picker to choose another. useSupervisedTask
 * supplies the task, the state of its loading and the calls to fetch and to change it; the only
 * state kept here is whether the picker is open. A pick goes from the picker through pick to
 * watchOver, and the card then draws whatever task the hook holds.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Spinner } from '@/components/shell/Spinner';
import { RADIUS, SPACE, TEXT_SIZE, TOUCH_HEIGHT, useInk, useThemeContext } from '@/components/ui/theme';
import { useSupervisedTask } from '@/hooks/companion/useSupervisedTask';
import { SupervisionTaskPicker } from './SupervisionTaskPicker';

/** The task that the assistant watches over, and the way to another one. */
export function SupervisedTaskCard() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { task, state, fetch, watchOver } = useSupervisedTask();
  const [isPicking, setIsPicking] = useState(false);
  // Closes the picker only if watchOver gives a truthy result. Otherwise it stays open, and the
  // user can try again or choose another task without starting over.
  const pick = async (taskId: number) => {
    if (await watchOver(taskId)) setIsPicking(false);
  };
  // Used in the ready state alone, so the words for no task can't appear while the task is still
  // loading or after a failure.
  const words = task?.taskTitle ?? t('supervision.current_task_empty');
  // The three states exclude one another, so the card holds a spinner, a retry or the task. The
  // picker stands outside them and stays mounted, opened and closed by its visible prop; without a
  // task, pickedId is undefined and marks none.
  return (
    <View>
      <Text role="heading" style={[styles.heading, { color: colors.textSecondary }]}>
        {t('supervision.current_task_title')}
      </Text>
      <View style={[styles.card, { backgroundColor: colors.card.background }]}>
        {state === 'loading' ? <Spinner color={colors.tint} style={styles.title} /> : null}
        {state === 'failed' ? (
          <>
            <Text style={[styles.title, { color: colors.textSecondary }]}>{t('common.check_network')}</Text>
            <WordButton text={t('common.retry')} onPress={() => void fetch()} />
          </>
        ) : null}
        {state === 'ready' ? (
          <>
            <Text
              numberOfLines={2}
              style={[styles.title, { color: task ? colors.text : colors.textSecondary }]}
            >
              {words}
            </Text>
            <WordButton
              text={t(task ? 'supervision.current_task_change' : 'supervision.current_task_pick')}
              onPress={() => setIsPicking(true)}
            />
          </>
        ) : null}
      </View>
      <SupervisionTaskPicker
        visible={isPicking}
        pickedId={task?.taskId}
        onPick={(taskId) => void pick(taskId)}
        onClose={() => setIsPicking(false)}
      />
    </View>
  );
}

function WordButton({ text, onPress }: { text: string; onPress: () => void }) {
  const { colors } = useThemeContext();
  // The tint passes through ink before it colours the words, unlike the spinner above, which takes
  // the tint as it is.
  const ink = useInk();
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && { opacity: 0.6 }]}
    >
      <Text style={[styles.buttonText, { color: ink(colors.tint) }]}>{text}</Text>
    </Pressable>
  );
}

/**
 * The minimum height keeps the card from shrinking around a single line or the spinner. The title
 * takes all the free width, which pushes the button to the right edge; the spinner borrows that
 * style to fill the same space.
 */
const styles = StyleSheet.create({
  heading: { marginBottom: SPACE.s, marginLeft: SPACE.xs, fontSize: TEXT_SIZE.small, fontWeight: '600' },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    minHeight: 60,
    paddingLeft: SPACE.l,
    paddingRight: SPACE.s,
    paddingVertical: SPACE.s,
    borderRadius: RADIUS.card,
  },
  title: { flex: 1, fontSize: TEXT_SIZE.body, lineHeight: 21 },
  button: { minHeight: TOUCH_HEIGHT, justifyContent: 'center', paddingHorizontal: SPACE.s },
  buttonText: { fontSize: TEXT_SIZE.body, fontWeight: '600' },
});
