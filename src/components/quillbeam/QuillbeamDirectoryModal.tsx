import { useState } from 'react';
import { Pressable, StyleSheet, Text, TextInput, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { DialogButtons, dialogStyles, getDialogTheme, PillButton } from '@/components/ui/dialogs';
import { TitledSheet } from '@/components/ui/dialogs/TitledSheet';
import { Glyph } from '@/components/ui/glyphs';
import { RADIUS, SPACE, TEXT_SIZE, TOUCH_HEIGHT, useThemeContext, withAlpha } from '@/components/ui/theme';
import type { useWorkDirectory } from '@/hooks/quillbeam/useWorkDirectory';

interface Props {
  directory: ReturnType<typeof useWorkDirectory>;
  onClose: () => void;
}

/** Asks in which directory of the computer the bot is to work. */
export function QuillbeamDirectoryModal({ directory, onClose }: Props) {
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  const palette = getDialogTheme(currentTheme === 'dark');
  const { available, selected, desktopCurrent, effective } = directory;
  const [text, setText] = useState(effective ?? '');
  const choose = (path: string | null) => {
    directory.choose(path);
    onClose();
  };
  const label = t('quillbeam.directory_manual_input');
  return (
    <TitledSheet visible title={t('quillbeam.select_directory')} onClose={onClose}>
      <Text style={[styles.label, { color: colors.textSecondary }]}>{label}</Text>
      <TextInput
        value={text}
        onChangeText={setText}
        onSubmitEditing={() => choose(text)}
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="done"
        accessibilityLabel={label}
        placeholder={t('quillbeam.directory_input_placeholder')}
        placeholderTextColor={palette.placeholder}
        style={[
          dialogStyles.field,
          { backgroundColor: palette.field, borderColor: palette.fieldBorder, color: colors.text },
        ]}
      />
      <DialogButtons>
        <PillButton kind="secondary" text={t('quillbeam.directory_clear')} onPress={() => choose(null)} />
        <PillButton text={t('quillbeam.save')} onPress={() => choose(text)} />
      </DialogButtons>
      <View role="radiogroup" style={styles.options}>
        {desktopCurrent ? (
          <Option
            title={t('quillbeam.directory_follow_desktop')}
            path={desktopCurrent}
            isChosen={!selected || selected === desktopCurrent}
            onPress={() => choose(null)}
          />
        ) : null}
        {available.map((path) => (
          <Option key={path} path={path} isChosen={path === selected} onPress={() => choose(path)} />
        ))}
      </View>
      {!desktopCurrent && available.length === 0 ? (
        <Text style={[styles.none, { color: colors.textSecondary }]}>
          {t('quillbeam.directory_no_available')}
        </Text>
      ) : null}
    </TitledSheet>
  );
}

interface OptionProps {
  title?: string;
  path: string;
  isChosen: boolean;
  onPress: () => void;
}

function Option({ title, path, isChosen, onPress }: OptionProps) {
  const { colors } = useThemeContext();
  return (
    <Pressable
      role="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={({ pressed }) => [
        styles.option,
        isChosen && { backgroundColor: withAlpha(colors.primary, 0x1a) },
        pressed && { opacity: 0.7 },
      ]}
    >
      <View style={styles.texts}>
        {title ? <Text style={[styles.title, { color: colors.text }]}>{title}</Text> : null}
        <Text numberOfLines={2} style={[styles.path, { color: title ? colors.textSecondary : colors.text }]}>
          {path}
        </Text>
      </View>
      {isChosen ? <Glyph family="rounded" name="checkmark" size={20} color={colors.primary} /> : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  label: { marginBottom: SPACE.s, fontSize: TEXT_SIZE.small, fontWeight: '600' },
  options: { marginTop: SPACE.l, gap: SPACE.xs },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    minHeight: TOUCH_HEIGHT,
    paddingHorizontal: SPACE.m,
    paddingVertical: SPACE.s,
    borderRadius: RADIUS.small,
  },
  texts: { flex: 1 },
  title: { fontSize: TEXT_SIZE.body, fontWeight: '600' },
  path: { fontSize: TEXT_SIZE.body },
  none: { marginTop: SPACE.m, fontSize: TEXT_SIZE.body, textAlign: 'center' },
});
