import { useState } from 'react';
import { View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useThemeContext } from '@/components/ui/theme';
import { LONGEST_NICKNAME } from '@/domain/account/accountForm';
import { formatMediumDate } from '@/domain/time/dateTexts';
import { useEmailVerification } from '@/hooks/account/useAccount';
import { useAuthActions } from '@/hooks/account/useAuthActions';
import { useAuthState } from '@/hooks/account/useAuthState';
import { useNicknameEdit } from '@/hooks/account/useNicknameEdit';
import { accountInfoStyles } from './accountInfoStyles';
import { EditableInfoItem } from './EditableInfoItem';
import { InfoItem } from './InfoRow';
import { LoadingOverlay } from './LoadingOverlay';
import { VerificationStatus } from './VerificationStatus';

/** What the service knows of the user; the name can be changed here, the address confirmed. */
export function AccountDetails() {
  const { t, locale } = useLocalization();
  const { colors } = useThemeContext();
  const { user, isOperationLoading } = useAuthState();
  const { refreshUser } = useAuthActions();
  const [isRefreshing, setIsRefreshing] = useState(false);
  const verification = useEmailVerification({ email: user?.email, emailVerified: user?.emailVerified });
  const nickname = useNicknameEdit(user?.nickname ?? '');

  const dateOf = (moment: string | undefined) => moment && formatMediumDate(new Date(moment), locale);
  const refresh = async () => {
    setIsRefreshing(true);
    await refreshUser();
    setIsRefreshing(false);
  };

  return (
    <View style={[accountInfoStyles.section, { backgroundColor: colors.card.background }]}>
      <EditableInfoItem
        label={t('profile.account_info.nickname_label')}
        value={user?.nickname || t('profile.account_info.not_set')}
        placeholder={t('profile.account_edit.nickname_placeholder')}
        maxLength={LONGEST_NICKNAME}
        editValue={nickname.text}
        isSaving={nickname.isSaving}
        onPress={nickname.start}
        onChangeText={nickname.setText}
        onSave={nickname.save}
        onCancel={nickname.cancel}
      />
      <InfoItem
        label={t('profile.account_info.email_label')}
        value={user?.email || t('profile.account_info.not_set')}
      />
      <VerificationStatus
        bound={!!user?.email}
        verified={!!user?.emailVerified}
        hasSentEmail={verification.hasSentVerificationEmail}
        isResending={verification.isResendingVerification}
        isRefreshing={isRefreshing}
        onResend={verification.handleResendVerification}
        onRefresh={refresh}
      />
      <InfoItem
        label={t('profile.account_info.register_time')}
        value={dateOf(user?.createdAt) ?? t('profile.account_info.unknown')}
      />
      <InfoItem
        last
        label={t('profile.account_info.last_updated')}
        value={dateOf(user?.updatedAt) ?? t('profile.account_info.unknown')}
      />
      <LoadingOverlay
        visible={isRefreshing || (isOperationLoading && !user)}
        text={t(user ? 'profile.refreshing' : 'profile.processing')}
      />
    </View>
  );
}
