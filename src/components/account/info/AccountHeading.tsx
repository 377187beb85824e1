import { StyleSheet, Text, View } from 'react-native';
import { AvatarUploader } from '@/components/photo';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useThemeContext } from '@/components/ui/theme';
import { useAuthActions } from '@/hooks/account/useAuthActions';
import { useAuthState } from '@/hooks/account/useAuthState';

/** The user's picture, which a press changes, beside their name and address. */
export function AccountHeading() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { user } = useAuthState();
  const { updateUserAvatar } = useAuthActions();
  return (
    <View style={styles.heading}>
      <AvatarUploader size={72} currentAvatarUrl={user?.avatarUrl} onUploadComplete={updateUserAvatar} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={[styles.name, { color: colors.text }]}>
          {user?.nickname || t('profile.account_info.not_set')}
        </Text>
        <Text numberOfLines={1} style={[styles.email, { color: colors.textSecondary }]}>
          {user?.email}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 20,
    paddingVertical: 20,
  },
  texts: { flex: 1, gap: 4 },
  name: { fontSize: 22, fontWeight: '700' },
  email: { fontSize: 13 },
});
