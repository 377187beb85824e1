import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { useThemeContext } from '@/components/ui/theme';
import type { FocusTask } from '@/domain/focus/focusRecords';
import type { Task } from '@/domain/tasks/task';
import { useTask } from '@/hooks/tasks/useTask';
import { clock } from '@/platform/clock';
import { ProgressBar } from './card/ProgressBar';
import { StepRow } from './card/StepRow';
import { TaskRow } from './card/TaskRow';
import { useShownStep } from './card/useShownStep';
import type { CurrentTaskCardProps } from './props';

/** What is being worked on, one step at a time. It changes nothing itself: ticks go out through its callbacks. */
export function CurrentTaskCard(props: CurrentTaskCardProps) {
  const { task, fullTaskDetail, focusTitle, isRestoring, subtasksOnly } = props;
  const target = fullTaskDetail ?? task;
  if (isRestoring && !subtasksOnly) return <Restoring {...props} />;
  if (!target && !focusTitle) return null;
  // Another task begins without ticks and praise.
  return <Card key={task?.id} {...props} target={target} />;
}

function Card({ target, ...props }: CurrentTaskCardProps & { target: FocusTask | null }) {
  const { focusColor, roomy = false, subtasksOnly = false, onPress, onTaskComplete } = props;
  const [isTicked, setIsTicked] = useState(false);
  const isDone = useTask(target?.id ?? 0)?.status === 'COMPLETED' || isTicked;
  const { step, isOver, percent, ...steps } = useShownStep({ ...props, target: target as Task | null });
  const tick = () => {
    if (isDone) return;
    setIsTicked(true);
    onTaskComplete?.();
  };
  if (subtasksOnly && !step && !isOver) return null;
  return (
    <Surface {...props}>
      {subtasksOnly && !isOver ? null : (
        <TaskRow
          title={props.focusTitle || target?.title || ''}
          isDone={isDone}
          isLarge={isOver}
          roomy={roomy}
          focusColor={focusColor}
          onTick={target?.id ? tick : undefined}
          onPress={onPress ?? tick}
        />
      )}
      {percent === null || subtasksOnly ? null : <ProgressBar percent={percent} color={focusColor} />}
      {step ? (
        <StepRow
          step={step}
          isTicked={steps.isTicked}
          isCelebrating={steps.isCelebrating}
          focusColor={focusColor}
          roomy={roomy}
          onToggle={steps.toggle}
          onCelebrated={steps.endCelebration}
          onSpeak={props.onSpeakSubtask}
        />
      ) : null}
    </Surface>
  );
}

/** Most starts know sooner what this device was doing. */
const RESTORING_AFTER_MS = 600;

/** Stands in for the card until that is known. */
function Restoring(props: CurrentTaskCardProps) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = clock.setTimeout(() => setIsLate(true), RESTORING_AFTER_MS);
    return () => clock.clearTimeout(timer);
  }, []);
  if (!isLate) return null;
  return (
    <Surface {...props}>
      <View style={styles.restoring}>
        <Glyph family="rounded" name="cloud-download-outline" size={22} color={colors.textSecondary} />
        <View style={styles.restoringWords}>
          <Text style={[styles.restoringTitle, { color: colors.text }]}>{t('focus.restoring_title')}</Text>
          <Text style={{ color: colors.textSecondary }}>{t('focus.restoring_message')}</Text>
        </View>
      </View>
    </Surface>
  );
}

type SurfaceProps = Pick<CurrentTaskCardProps, 'roomy' | 'subtasksOnly' | 'surfaceColor'>;

function Surface({ children, ...look }: SurfaceProps & { children: React.ReactNode }) {
  const { colors } = useThemeContext();
  return (
    <View
      style={[
        look.roomy ? styles.roomy : styles.normal,
        { backgroundColor: look.surfaceColor ?? colors.card.background },
        !look.subtasksOnly && styles.apart,
      ]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  normal: { padding: 16, borderRadius: 16, marginBottom: 16, gap: 14 },
  roomy: { padding: 22, borderRadius: 24, marginBottom: 16, gap: 18 },
  apart: { marginTop: 8, marginHorizontal: 16 },
  restoring: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  restoringWords: { flex: 1, gap: 2 },
  restoringTitle: { fontSize: 16, fontWeight: '600' },
});
