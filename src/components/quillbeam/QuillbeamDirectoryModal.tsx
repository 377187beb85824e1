/*
 * Lets the user set the bot's working directory by typing a path, picking a listed one or clearing
 * the choice. Each of these ends in choose, which hands the value to the useWorkDirectory object
 * and closes the dialog. Only the typed text is state of its own; everything else is read from the
 * directory object.
 */
import { useState } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import {
  DialogButtons,
  DialogFrame,
  dialogStyles,
  getDialogTheme,
  PillButton,
} from '@/components/ui/dialogs';
import { pickedByPress } from '@/components/ui/keyboard';
import { SettingsOption } from '@/components/ui/settings';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import type { useWorkDirectory } from '@/hooks/quillbeam/useWorkDirectory';

/**
 * The directory object belongs to the caller, which also takes its effective path for sending
 * messages, so a choice made here counts for the chat as well.
 */
interface Props {
  directory: ReturnType<typeof useWorkDirectory>;
  onClose: () => void;
}

/** Asks in which directory of the computer the bot is to work. */
export function QuillbeamDirectoryModal({ directory, onClose }: Props) {
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  const palette = getDialogTheme(currentTheme === 'dark');
  // Here selected is the user's own choice, desktopCurrent the directory reported for the desktop,
  // and effective the one in use, which fills the text field.
  const { available, selected, desktopCurrent, effective } = directory;
  // The initial value is read on mounting only. The screen mounts this dialog anew at each
  // opening, so the field starts from the path in use then, and a later change of effective
  // doesn't overwrite what is being typed.
  const [text, setText] = useState(effective ?? '');
  // A null takes back the user's own choice, which is what both the clear button and the row that
  // follows the desktop do. Typed text is passed on just as it stands in the field.
  const choose = (path: string | null) => {
    directory.choose(path);
    onClose();
  };
  const title = t('quillbeam.select_directory');
  const label = t('quillbeam.directory_manual_input');
  // With no choice made and the desktop at "/work", the first row is picked and no listed path is,
  // since no path equals null. With "/notes" chosen from the list, that row is picked instead. The
  // first row is the last one only if the list is empty. Paths serve as keys, so the list must
  // hold each path once. The closing note appears only when there is neither a desktop path nor a
  // list.
  return (
    <DialogFrame visible label={title} onRequestClose={onClose} onCross={onClose}>
      <Text role="heading" style={[styles.title, { color: colors.text }]}>
        {title}
      </Text>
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
      <View role="radiogroup" {...pickedByPress} style={styles.options}>
        {desktopCurrent ? (
          <SettingsOption
            label={t('quillbeam.directory_follow_desktop')}
            description={desktopCurrent}
            isPicked={!selected || selected === desktopCurrent}
            last={available.length === 0}
            onPress={() => choose(null)}
          />
        ) : null}
        {available.map((path, place) => (
          <SettingsOption
            key={path}
            label={path}
            isPicked={path === selected}
            last={place === available.length - 1}
            onPress={() => choose(path)}
          />
        ))}
      </View>
      {!desktopCurrent && available.length === 0 ? (
        <Text style={[styles.none, { color: colors.textSecondary }]}>
          {t('quillbeam.directory_no_available')}
        </Text>
      ) : null}
    </DialogFrame>
  );
}

/**
 * The title's right margin leaves room for the frame's cross.
 */
const styles = StyleSheet.create({
  title: { marginRight: SPACE.xxl, marginBottom: SPACE.l, fontSize: TEXT_SIZE.title, fontWeight: '700' },
  label: { marginBottom: SPACE.s, fontSize: TEXT_SIZE.small, fontWeight: '600' },
  // The card's own edge stands beside the rows' one.
  options: { marginTop: SPACE.l, marginHorizontal: -SPACE.l },
  none: { marginTop: SPACE.m, fontSize: TEXT_SIZE.body, textAlign: 'center' },
});
