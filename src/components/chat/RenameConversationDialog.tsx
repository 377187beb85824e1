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
import { DoodleIcon } from '@/components/ui/doodles';
import { useThemeContext } from '@/components/ui/theme';
import { cutText } from '@/domain/chat/cutText';
import { CONVERSATION_TITLE_MAX_LENGTH } from '@/sync/chat/conversationOperations';

interface Props {
  visible: boolean;
  initialTitle: string;
  /** Its own words, where they are others than the chat's. */
  heading?: string;
  placeholder?: string;
  maxLength?: number;
  onCancel: () => void;
  /** Gets the trimmed new title. */
  onSubmit: (title: string) => void;
}

/** Asks what a conversation is to be called. */
export function RenameConversationDialog({ visible, ...dialog }: Props) {
  return visible ? <OpenDialog key={dialog.initialTitle} {...dialog} /> : null;
}

function OpenDialog({
  initialTitle,
  heading,
  placeholder,
  maxLength = CONVERSATION_TITLE_MAX_LENGTH,
  onCancel,
  onSubmit,
}: Omit<Props, 'visible'>) {
  const { t } = useLocalization();
  const label = heading ?? t('chat.conversation.rename_title');
  const { colors, currentTheme } = useThemeContext();
  const isDark = currentTheme === 'dark';
  const palette = getDialogTheme(isDark);
  const [text, setText] = useState(initialTitle);
  const title = text.trim();
  const canSave = title !== '' && title !== initialTitle.trim();
  const submit = () => {
    if (canSave) onSubmit(title);
  };
  const buttons = (
    <DialogButtons>
      <PillButton kind="secondary" text={t('common.cancel')} onPress={onCancel} />
      <PillButton text={t('common.save')} disabled={!canSave} faintOpacity={0.5} onPress={submit} />
    </DialogButtons>
  );
  return (
    <DialogFrame visible label={label} onRequestClose={onCancel} onBackdropPress={onCancel} footer={buttons}>
      <View style={styles.drawing}>
        <DoodleIcon name="pencil" size={52} dark={isDark} />
      </View>
      <Text accessibilityRole="header" style={[dialogStyles.title, { color: colors.text }]}>
        {label}
      </Text>
      <TextInput
        autoFocus
        selectTextOnFocus
        value={text}
        onChangeText={(next) => setText(cutText(next, maxLength))}
        onSubmitEditing={submit}
        returnKeyType="done"
        blurOnSubmit={false}
        accessibilityLabel={label}
        placeholder={placeholder ?? t('chat.conversation.rename_placeholder')}
        placeholderTextColor={palette.placeholder}
        style={[
          dialogStyles.field,
          styles.field,
          { backgroundColor: palette.field, borderColor: palette.fieldBorder, color: colors.text },
        ]}
      />
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  drawing: { alignItems: 'center' },
  field: { margin: 4 },
});
