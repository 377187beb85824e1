import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ScreenScroll } from '@/components/ui/screen';
import { useThemeContext } from '@/components/ui/theme';
import { AccountDetails } from './info/AccountDetails';
import { AccountHeading } from './info/AccountHeading';
import { AccountWaysOut } from './info/AccountWaysOut';
import { accountInfoStyles } from './info/accountInfoStyles';
import { LinkItem } from './info/InfoRow';

/** The user's account: who they are, how they sign in, and the ways out of it. */
export function AccountInfoScreen() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  return (
    <ScreenScroll showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      <AccountHeading />
      <AccountDetails />
      <View style={[accountInfoStyles.section, { backgroundColor: colors.card.background }]}>
        <LinkItem
          label={t('profile.account_info.change_email')}
          onPress={() => router.push('/change-email')}
        />
        <LinkItem
          last
          label={t('profile.account_info.change_password')}
          onPress={() => router.push('/change-password')}
        />
      </View>
      <AccountWaysOut />
    </ScreenScroll>
  );
}

const styles = StyleSheet.create({
  content: { width: '100%', maxWidth: 640, alignSelf: 'center' },
});
