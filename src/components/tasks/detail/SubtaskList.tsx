import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Spinner } from '@/components/shell/Spinner';
import { Glyph } from '@/components/ui/glyphs';
import { FOCUS_INSIDE, RADIUS, SPACE, useThemeContext } from '@/components/ui/theme';
import type { ChecklistItemInput } from '@/domain/tasks/checklistRows';
import type { Task, TaskStatus } from '@/domain/tasks/task';
import { inReadingOrder } from '@/domain/tasks/taskOrder';
import { useLeftDraft } from '@/hooks/tasks/useLeftDraft';
import type { Translate } from '@/i18n';
import { dropFormDraft } from '@/store/shell/formDrafts';
import { SubtaskChecklistEditor } from './checklist/SubtaskChecklistEditor';
import type { ChecklistDraft } from './checklist/useChecklistRows';
import { RevealSubtask } from './RevealSubtask';
import { SkeletonRow } from './SkeletonRow';
import { SubtaskItem } from './SubtaskItem';

export interface SubtaskListProps {
  subtasks: readonly Task[];
  loading: boolean;
  toggleEnabled?: boolean;
  /** The assistant is breaking the task down. */
  decomposing?: boolean;
  parentTitle?: string;
  /** Under it waits what is written in the editor, also when the app goes away in the middle of it. */
  draftKey: string;
  /** Steps of a series, which are never done. */
  templateMode?: boolean;
  /** Gets the status as it is before the change. */
  onToggleStatus: (id: number, status: TaskStatus) => void;
  /**
   * The whole checklist as the editor leaves it, and the steps with which it was opened: others came in meanwhile, and
   * nobody has taken them out.
   */
  onSaveChecklist?: (items: ChecklistItemInput[], known: Task[]) => void;
  /** Left out, the list can't be edited. Hears of new steps where nobody saves the whole checklist. */
  onAdd?: (title: string) => void;
  t: Translate;
}

const SKELETONS = [0.82, 0.64, 0.74];
const NONE: Task[] = [];

/** The steps of a task. */
export function SubtaskList(props: SubtaskListProps) {
  const { subtasks, loading, toggleEnabled = true, decomposing = false, draftKey, onAdd, t } = props;
  const { colors } = useThemeContext();
  const steps = inReadingOrder(subtasks);
  const [praisedId, setPraisedId] = useState<number | null>(null);
  const left = useLeftDraft<ChecklistDraft>(draftKey);
  const [opened, setOpened] = useState<{ known: Task[]; isOpen: boolean } | null>(null);
  const { known, isOpen } = opened ?? { known: left?.known ?? NONE, isOpen: left !== null };
  const isThinking = decomposing && steps.length === 0;
  const reveal = useIsJustDone(decomposing);

  const openEditor = onAdd && (() => setOpened({ known: steps, isOpen: true }));
  const toggle = (id: number, status: TaskStatus) => {
    if (status !== 'COMPLETED') setPraisedId(id);
    props.onToggleStatus(id, status);
  };
  const finish = (items: ChecklistItemInput[]) => {
    setOpened({ known, isOpen: false });
    dropFormDraft(draftKey);
    if (props.onSaveChecklist) return props.onSaveChecklist(items, known);
    for (const { id, title } of items) if (id === undefined) onAdd?.(title);
  };
  const isEmpty = steps.length === 0 && !isThinking && !loading;
  return (
    <View style={[styles.card, isEmpty && styles.compact, { backgroundColor: colors.card.background }]}>
      {isEmpty ? null : <Heading text={t('tasks.detail.subtask_list')} isLoading={loading} />}
      {isThinking
        ? SKELETONS.map((ratio, index) => <SkeletonRow key={ratio} index={index} widthRatio={ratio} />)
        : steps.map((subtask, index) => (
            <RevealSubtask key={subtask.id} reveal={reveal} index={index}>
              <SubtaskItem
                subtask={subtask}
                isCelebrating={subtask.id === praisedId}
                toggleEnabled={toggleEnabled}
                onToggleStatus={toggle}
                onCelebrationEnd={() => setPraisedId(null)}
                onDoubleTapText={openEditor}
              />
            </RevealSubtask>
          ))}
      {isEmpty && !openEditor ? (
        <Text style={[styles.none, { color: colors.textSecondary }]}>{t('tasks.detail.no_subtasks')}</Text>
      ) : null}
      {openEditor && !isThinking ? <AddSubtaskRow onPress={openEditor} t={t} /> : null}
      {openEditor ? (
        <SubtaskChecklistEditor
          visible={isOpen}
          parentTitle={props.parentTitle ?? ''}
          subtasks={known}
          draftKey={draftKey}
          onDiscardDraft={() => {
            dropFormDraft(draftKey);
            openEditor();
          }}
          templateMode={props.templateMode}
          onClose={finish}
        />
      ) : null}
    </View>
  );
}

/** In the one drawing after the assistant has ended. */
function useIsJustDone(decomposing: boolean): boolean {
  const [state, setState] = useState({ decomposing, isJustDone: false });
  if (state.decomposing !== decomposing) setState({ decomposing, isJustDone: state.decomposing });
  useEffect(() => {
    if (state.isJustDone) setState((last) => ({ ...last, isJustDone: false }));
  }, [state.isJustDone]);
  return state.isJustDone;
}

function Heading({ text, isLoading }: { text: string; isLoading: boolean }) {
  const { colors } = useThemeContext();
  return (
    <View style={styles.heading}>
      <Text role="heading" style={[styles.title, { color: colors.text }]}>
        {text}
      </Text>
      {isLoading ? <Spinner size="small" color={colors.textSecondary} /> : null}
    </View>
  );
}

function AddSubtaskRow({ onPress, t }: { onPress: () => void; t: Translate }) {
  const { textSecondary } = useThemeContext().colors;
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.add, pressed && { opacity: 0.6 }]}
    >
      <Glyph family="rounded" name="add" size={20} color={textSecondary} />
      <Text style={[styles.addText, { color: textSecondary }]}>
        {t('tasks.detail.add_subtask_placeholder')}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { padding: SPACE.l, paddingBottom: SPACE.s, borderRadius: RADIUS.paper },
  compact: { paddingVertical: SPACE.xs },
  heading: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s, marginBottom: SPACE.m },
  title: { fontSize: 16, fontWeight: '700' },
  none: { paddingVertical: SPACE.l, fontSize: 15, textAlign: 'center' },
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    minHeight: 52,
    paddingHorizontal: SPACE.m,
    borderRadius: RADIUS.small,
    ...FOCUS_INSIDE,
  },
  addText: { flexShrink: 1, fontSize: 15 },
});
