import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { LimitedInput } from '@/components/ui/form';
import { useThemeContext } from '@/components/ui/theme';
import { LONGEST_DESCRIPTION } from '@/domain/tasks/textLengths';
import { dropFormDraft, keepFormDraft, readFormDraft } from '@/store/shell/formDrafts';
import { FullScreenEditor } from './FullScreenEditor';

interface TaskDescriptionEditorProps {
  visible: boolean;
  title: string;
  description: string;
  draftKey: string;
  /** Gets what stands in the field, whichever way the editor is left. */
  onClose: (description: string) => void;
  placeholder?: string;
}

/** A whole screen for a task's description. */
export function TaskDescriptionEditor(props: TaskDescriptionEditorProps) {
  const { visible, title, description, draftKey, onClose } = props;
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const [draft, setDraft] = useState(CLOSED);
  if (draft.visible !== visible) {
    const written = visible ? readFormDraft<string>(draftKey) : null;
    setDraft({ visible, written, isRestored: written !== null });
  }
  const hint = t('tasks.detail.description_hint');
  const text = draft.written ?? description;
  const write = (written: string) => {
    setDraft({ ...draft, written });
    keepFormDraft(draftKey, written);
  };
  const discard = () => {
    setDraft({ visible, written: null, isRestored: false });
    dropFormDraft(draftKey);
  };
  return (
    <FullScreenEditor
      visible={visible}
      label={hint}
      onClose={() => onClose(text)}
      onDiscardDraft={draft.isRestored ? discard : undefined}
    >
      <View style={styles.body}>
        <Text role="heading" numberOfLines={3} style={[styles.title, { color: colors.text }]}>
          {title}
        </Text>
        <LimitedInput
          multiline
          autoFocus
          // The phone would cut off unseen what is there already.
          maxLength={Math.max(LONGEST_DESCRIPTION, text.length)}
          value={text}
          onChangeText={write}
          aria-label={hint}
          placeholder={props.placeholder ?? hint}
          placeholderTextColor={colors.textSecondary}
          style={[styles.field, { color: colors.text }]}
        />
      </View>
    </FullScreenEditor>
  );
}

/** Null until somebody writes: so long the field follows what others make of the text. */
const CLOSED = { visible: false, written: null as string | null, isRestored: false };

const styles = StyleSheet.create({
  body: { flex: 1, gap: 12, paddingHorizontal: 20, paddingBottom: 16 },
  title: { fontSize: 20, lineHeight: 27, fontWeight: '700' },
  field: { flex: 1, fontSize: 17, lineHeight: 26, textAlignVertical: 'top', outlineWidth: 0 },
});
