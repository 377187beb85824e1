import { useState } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useThemeContext } from '@/components/ui/theme';
import { FullScreenEditor } from './FullScreenEditor';

export interface TaskDescriptionEditorProps {
  visible: boolean;
  title: string;
  description: string;
  /** Gets what stands in the field, whichever way the editor is left. */
  onClose: (description: string) => void;
  placeholder?: string;
}

/** A whole screen for a task's description. */
export function TaskDescriptionEditor(props: TaskDescriptionEditorProps) {
  const { visible, title, description, onClose } = props;
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  /** Null until somebody writes: so long the field follows what others make of the text. */
  const [written, setWritten] = useState<string | null>(null);
  if (!visible && written !== null) setWritten(null);
  const hint = t('tasks.detail.description_hint');
  const text = written ?? description;
  return (
    <FullScreenEditor visible={visible} label={hint} onClose={() => onClose(text)}>
      <View style={styles.body}>
        <Text role="heading" numberOfLines={3} style={[styles.title, { color: colors.text }]}>
          {title}
        </Text>
        <TextInput
          multiline
          autoFocus
          value={text}
          onChangeText={setWritten}
          aria-label={hint}
          placeholder={props.placeholder ?? hint}
          placeholderTextColor={colors.textSecondary}
          style={[styles.field, { color: colors.text }]}
        />
      </View>
    </FullScreenEditor>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, gap: 12, paddingHorizontal: 20, paddingBottom: 16 },
  title: { fontSize: 20, lineHeight: 27, fontWeight: '700' },
  field: { flex: 1, fontSize: 17, lineHeight: 26, textAlignVertical: 'top', outlineWidth: 0 },
});
