// Only `AccountEditForm` shows it, and that nobody opens yet: it is for a screen that edits the whole profile at once.

import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AvatarUploader } from '@/components/photo';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Spinner } from '@/components/shell/Spinner';
import { ScreenScroll } from '@/components/ui/screen';
import { useThemeContext } from '@/components/ui/theme';
import { useToast } from '@/components/ui/toast';
import { accountFormFailure, LONGEST_NICKNAME } from '@/domain/account/accountForm';
import { LabelledField } from './LabelledField';

export interface AccountEdit {
  nickname: string;
  email: string;
  avatarUrl?: string | null;
}

interface Props {
  edit: AccountEdit;
  isSaving: boolean;
  onEdit: (edit: AccountEdit) => void;
  onSave: () => void;
  onCancel: () => void;
  onNewAvatar: (avatarUrl: string) => void;
}

/** The fields of the account form; what can't be saved is told here. */
export function AccountEditSheet({ edit, isSaving, onEdit, onSave, onCancel, onNewAvatar }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { top } = useSafeAreaInsets();
  const toast = useToast();

  const save = () => {
    const failure = accountFormFailure(edit);
    if (failure) toast.showError(t(failure));
    else onSave();
  };
  const tellUploadFailure = ({ message }: Error) =>
    toast.showError(
      t('profile.account_edit.upload_failed'),
      message || t('profile.account_edit.avatar_upload_failed'),
    );

  return (
    <View style={[styles.sheet, { backgroundColor: colors.background, paddingTop: top }]}>
      <View style={styles.header}>
        <HeaderWord text={t('profile.account_edit.cancel')} color={colors.textSecondary} onPress={onCancel} />
        <Text role="heading" numberOfLines={2} style={[styles.title, { color: colors.text }]}>
          {t('profile.account_edit.title')}
        </Text>
        <HeaderWord
          text={t('profile.account_edit.save')}
          color={colors.button.primary}
          isRunning={isSaving}
          onPress={save}
        />
      </View>
      <ScreenScroll contentContainerStyle={styles.content}>
        <View style={styles.avatar}>
          <AvatarUploader
            size={100}
            currentAvatarUrl={edit.avatarUrl}
            disabled={isSaving}
            onUploadComplete={onNewAvatar}
            onUploadError={tellUploadFailure}
          />
          <Text style={[styles.hint, { color: colors.textSecondary }]}>
            {t('profile.account_edit.change_avatar')}
          </Text>
        </View>
        <LabelledField
          label={t('profile.account_edit.nickname')}
          placeholder={t('profile.account_edit.nickname_placeholder')}
          maxLength={LONGEST_NICKNAME}
          value={edit.nickname}
          onChangeText={(nickname) => onEdit({ ...edit, nickname })}
        />
        <LabelledField
          label={t('profile.account_edit.email')}
          placeholder={t('profile.account_edit.email_placeholder')}
          inputMode="email"
          autoCapitalize="none"
          autoCorrect={false}
          value={edit.email}
          onChangeText={(email) => onEdit({ ...edit, email })}
        />
      </ScreenScroll>
    </View>
  );
}

interface HeaderWordProps {
  text: string;
  color: string;
  isRunning?: boolean;
  onPress: () => void;
}

const HeaderWord = ({ text, color, isRunning = false, onPress }: HeaderWordProps) => (
  <Pressable
    role="button"
    aria-label={text}
    aria-busy={isRunning}
    disabled={isRunning}
    hitSlop={8}
    onPress={onPress}
    style={({ pressed }) => [styles.word, isRunning && styles.running, pressed && styles.pressed]}
  >
    {isRunning ? (
      <Spinner size="small" color={color} />
    ) : (
      <Text style={[styles.wordText, { color }]}>{text}</Text>
    )}
  </Pressable>
);

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  header: { flexDirection: 'row', alignItems: 'center', minHeight: 56, paddingHorizontal: 16, gap: 8 },
  title: { flex: 1, textAlign: 'center', fontSize: 18, fontWeight: '600' },
  word: { minWidth: 64, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  wordText: { fontSize: 16, fontWeight: '500' },
  running: { opacity: 0.5 },
  pressed: { opacity: 0.6 },
  content: { width: '100%', maxWidth: 560, alignSelf: 'center', padding: 20 },
  avatar: { alignItems: 'center', gap: 12, marginTop: 12, marginBottom: 28 },
  hint: { fontSize: 14 },
});
