import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, useWindowDimensions } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { OnceOpened } from '@/components/shell/OnceOpened';
import { ConfirmDialog } from '@/components/ui/dialogs';
import { useThemeContext } from '@/components/ui/theme';
import { type ChecklistItemInput, checklistItems } from '@/domain/tasks/checklistRows';
import type { Task } from '@/domain/tasks/task';
import { FullScreenEditor } from '../FullScreenEditor';
import { ChecklistRow } from './ChecklistRow';
import { StepDuePicker } from './StepDuePicker';
import { useChecklistRows } from './useChecklistRows';
import { useRowDrag } from './useRowDrag';

interface SubtaskChecklistEditorProps {
  visible: boolean;
  parentTitle: string;
  /** In their order; the editor takes them in when it opens. */
  subtasks: Task[];
  draftKey: string;
  /** Opens the editor anew, without what was left in it. */
  onDiscardDraft: () => void;
  /** Gets the whole checklist, whichever way the editor is left. */
  onClose: (items: ChecklistItemInput[]) => void;
  templateMode?: boolean;
}

/** A whole screen for the steps of a task. Nothing is stored before it closes. */
export function SubtaskChecklistEditor(props: SubtaskChecklistEditorProps) {
  const { visible, subtasks } = props;
  const [openings, setOpenings] = useState({ visible, subtasks, count: 0 });
  if (openings.visible !== visible || openings.subtasks !== subtasks) {
    setOpenings({ visible, subtasks, count: openings.count + Number(visible) });
  }
  return (
    <OnceOpened isOpen={visible}>
      <Editor key={openings.count} {...props} />
    </OnceOpened>
  );
}

function Editor(props: SubtaskChecklistEditorProps) {
  const { visible, parentTitle, subtasks, draftKey, onClose, templateMode = false } = props;
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { height } = useWindowDimensions();
  const calls = useChecklistRows(subtasks, draftKey);
  const { rows, isRestored } = calls;
  const drag = useRowDrag(rows);
  const [isClearing, setIsClearing] = useState(false);
  const [dueKey, setDueKey] = useState<string | null>(null);
  const count = rows.filter(({ text }) => text.trim()).length;
  const clear = count > 0 && (
    <Pressable
      role="button"
      hitSlop={10}
      onPress={() => setIsClearing(true)}
      style={({ pressed }) => pressed && { opacity: 0.6 }}
    >
      <Text style={[styles.clear, { color: colors.textSecondary }]}>{t('tasks.detail.clear')}</Text>
    </Pressable>
  );
  return (
    <FullScreenEditor
      visible={visible}
      label={t('tasks.detail.subtask_list')}
      onClose={() => onClose(checklistItems(rows))}
      onDiscardDraft={isRestored ? props.onDiscardDraft : undefined}
      accessory={clear}
    >
      <ScrollView
        keyboardShouldPersistTaps="handled"
        // Every row can be brought above the keyboard.
        contentContainerStyle={[styles.body, { paddingBottom: height / 2 }]}
      >
        <Text role="heading" numberOfLines={3} style={[styles.title, { color: colors.text }]}>
          {parentTitle}
        </Text>
        {rows.map((row, index) => (
          <ChecklistRow
            key={row.key}
            row={row}
            index={index}
            isLast={index === rows.length - 1}
            drag={drag}
            templateMode={templateMode}
            calls={calls}
            onPickDue={setDueKey}
          />
        ))}
      </ScrollView>
      <StepDuePicker
        key={dueKey}
        due={rows.find(({ key }) => key === dueKey)?.due ?? null}
        isOpen={dueKey !== null}
        onClose={() => setDueKey(null)}
        onPick={(due) => dueKey && calls.onDueChange(dueKey, due)}
      />
      <OnceOpened isOpen={isClearing}>
        <ConfirmDialog
          visible={isClearing}
          type="danger"
          title={t('tasks.detail.clear_subtasks_title')}
          message={t('tasks.detail.clear_subtasks_message', { title: parentTitle, count })}
          confirmText={t('tasks.detail.clear')}
          cancelText={t('tasks.actions.cancel')}
          onCancel={() => setIsClearing(false)}
          onConfirm={() => {
            setIsClearing(false);
            calls.clear();
          }}
        />
      </OnceOpened>
    </FullScreenEditor>
  );
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: 20 },
  title: { marginBottom: 12, fontSize: 20, lineHeight: 27, fontWeight: '700' },
  clear: { fontSize: 15, fontWeight: '600' },
});
