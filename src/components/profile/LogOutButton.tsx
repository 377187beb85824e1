import { Pressable, Text } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { settingsScreenStyles } from '@/components/ui/settings';
import { useThemeContext } from '@/components/ui/theme';
import { useAuthState } from '@/hooks/account/useAuthState';
import { useLogOut } from '@/hooks/account/useLogOut';

export function LogOutButton() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { isLoading } = useAuthState();
  const { logOut, isLoggingOut } = useLogOut();
  const isResting = isLoading || isLoggingOut;
  return (
    <Pressable
      role="button"
      disabled={isResting}
      onPress={logOut}
      style={({ pressed }) => [
        settingsScreenStyles.logoutButton,
        { backgroundColor: colors.card.background },
        (isResting || pressed) && settingsScreenStyles.buttonDisabled,
      ]}
    >
      <Text style={[settingsScreenStyles.logoutText, { color: colors.status.error }]}>
        {t('profile.btn_logout')}
      </Text>
    </Pressable>
  );
}
