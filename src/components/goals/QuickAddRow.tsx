import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { LimitedInput } from '@/components/ui/form';
import { Glyph } from '@/components/ui/glyphs';
import { SPACE, TEXT_SIZE, TOUCH_HEIGHT, useThemeContext } from '@/components/ui/theme';
import { LONGEST_TITLE } from '@/domain/tasks/textLengths';

interface Props {
  placeholder: string;
  onAdd: (title: string) => void;
}

/** Adds one thing after the other by its title; the field keeps the keyboard. */
export function QuickAddRow({ placeholder, onAdd }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const [draft, setDraft] = useState('');
  const title = draft.trim();
  const submit = () => {
    if (!title) return;
    onAdd(title);
    setDraft('');
  };
  return (
    <View style={styles.row}>
      <Glyph family="rounded" name="add" size={20} color={colors.textSecondary} />
      <LimitedInput
        value={draft}
        maxLength={LONGEST_TITLE}
        onChangeText={setDraft}
        onSubmitEditing={submit}
        blurOnSubmit={false}
        returnKeyType="done"
        aria-label={placeholder}
        placeholder={placeholder}
        placeholderTextColor={colors.input.placeholder}
        style={[styles.field, { color: colors.text }]}
      />
      {title ? (
        <Pressable role="button" aria-label={t('projects.add')} onPress={submit} style={styles.send}>
          <Glyph family="rounded" name="arrow-up-circle" size={28} color={colors.button.ink} />
        </Pressable>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACE.l, minHeight: 56, paddingLeft: SPACE.l },
  field: { flex: 1, minHeight: TOUCH_HEIGHT, fontSize: TEXT_SIZE.field },
  send: { width: TOUCH_HEIGHT, height: TOUCH_HEIGHT, alignItems: 'center', justifyContent: 'center' },
});
