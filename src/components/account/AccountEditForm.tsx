import { useState } from 'react';
import { ActivityIndicator, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AvatarUploader } from '@/components/photo';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ModalLayer } from '@/components/ui/dialogs';
import { useThemeContext } from '@/components/ui/theme';
import { useToast } from '@/components/ui/toast';
import { accountFormFailure, LONGEST_NICKNAME } from '@/domain/account/accountForm';
import type { AppUser } from '@/domain/account/appUser';
import { LabelledField } from './LabelledField';

export interface AccountEdit {
  nickname: string;
  email: string;
  avatarUrl?: string | null;
}

export interface AccountEditFormProps {
  visible: boolean;
  user: AppUser | null | undefined;
  /** Updates the profile, says how that went, and hides the form after a success. */
  onSave: (edit: AccountEdit) => Promise<void>;
  onCancel: () => void;
  /** A save runs. */
  loading?: boolean;
}

/** A sheet in which the user changes their name, address and picture. */
export function AccountEditForm({ visible, user, onSave, onCancel, loading = false }: AccountEditFormProps) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { top, bottom } = useSafeAreaInsets();
  const toast = useToast();
  const [edit, setEdit] = useEdit(user);
  const trimmed = { ...edit, nickname: edit.nickname.trim(), email: edit.email.trim() };

  const save = async () => {
    const failure = accountFormFailure(edit);
    if (failure) return toast.showError(t(failure));
    await onSave(trimmed).catch(() => undefined);
  };
  const cancel = () => {
    if (user) setEdit(editOf(user));
    onCancel();
  };
  const keepAvatar = async (avatarUrl: string) => {
    setEdit({ ...edit, avatarUrl });
    await onSave({ ...trimmed, avatarUrl }).catch(() => undefined);
    toast.showSuccess(t('profile.account_edit.avatar_updated'), t('profile.account_edit.avatar_saved'));
    onCancel();
  };
  const tellUploadFailure = ({ message }: Error) =>
    toast.showError(
      t('profile.account_edit.upload_failed'),
      message || t('profile.account_edit.avatar_upload_failed'),
    );

  return (
    <ModalLayer
      visible={visible}
      animation="slide"
      label={t('profile.account_edit.title')}
      onRequestClose={cancel}
    >
      <View style={[styles.sheet, { backgroundColor: colors.background, paddingTop: top }]}>
        <View style={styles.header}>
          <HeaderWord text={t('profile.account_edit.cancel')} color={colors.textSecondary} onPress={cancel} />
          <Text role="heading" numberOfLines={1} style={[styles.title, { color: colors.text }]}>
            {t('profile.account_edit.title')}
          </Text>
          <HeaderWord
            text={t('profile.account_edit.save')}
            color={colors.button.primary}
            isRunning={loading}
            onPress={save}
          />
        </View>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}
        >
          <View style={styles.avatar}>
            <AvatarUploader
              size={100}
              currentAvatarUrl={edit.avatarUrl}
              disabled={loading}
              onUploadComplete={keepAvatar}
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
            onChangeText={(nickname) => setEdit({ ...edit, nickname })}
          />
          <LabelledField
            label={t('profile.account_edit.email')}
            placeholder={t('profile.account_edit.email_placeholder')}
            inputMode="email"
            autoCapitalize="none"
            autoCorrect={false}
            value={edit.email}
            onChangeText={(email) => setEdit({ ...edit, email })}
          />
        </ScrollView>
      </View>
    </ModalLayer>
  );
}

const editOf = (user: AppUser | null | undefined): AccountEdit => ({
  nickname: user?.nickname ?? '',
  email: user?.email ?? '',
  avatarUrl: user?.avatarUrl,
});

/** What has been typed. It gives way to a changed name, address or picture, not to news about anything else. */
function useEdit(user: AppUser | null | undefined) {
  const stored = editOf(user);
  const [lastStored, setLastStored] = useState(stored);
  const [edit, setEdit] = useState(stored);
  if (user && JSON.stringify(stored) !== JSON.stringify(lastStored)) {
    setLastStored(stored);
    setEdit(stored);
  }
  return [edit, setEdit] as const;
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
      <ActivityIndicator size="small" color={color} />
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
