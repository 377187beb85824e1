import { Pressable, StyleSheet, Text } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ConfirmDialog } from '@/components/ui/dialogs';
import { RADIUS, SCREEN_EDGE, useThemeContext } from '@/components/ui/theme';
import { useAccountDelete } from '@/hooks/account/useAccount';
import { useAuthState } from '@/hooks/account/useAuthState';
import { useLogOut } from '@/hooks/account/useLogOut';
import { VerificationCodeDialog } from './VerificationCodeDialog';

/** Signs the user out, or deletes the account once they have typed the code that was mailed to them. */
export function AccountWaysOut() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { isLoading } = useAuthState();
  const { logOut, logOutForGood, isLoggingOut } = useLogOut();
  const deletion = useAccountDelete({ onSuccess: logOutForGood });
  const isResting = isLoading || isLoggingOut;
  return (
    <>
      <WayOut text={t('profile.btn_logout')} weight="600" disabled={isResting} onPress={logOut} />
      <WayOut
        text={t('profile.account_info.delete_account_title')}
        weight="500"
        disabled={isResting}
        onPress={deletion.handleDeleteAccount}
      />
      <Text style={[styles.note, { color: colors.textSecondary }]}>
        {t('profile.account_info.delete_warning')}
      </Text>
      <ConfirmDialog
        type="danger"
        visible={deletion.showDeleteConfirm}
        title={t('profile.account_info.delete_confirm_title')}
        message={t('profile.account_info.delete_confirm_message')}
        confirmText={t('profile.account_info.continue_delete')}
        cancelText={t('profile.account_info.cancel')}
        loading={deletion.isSendingCode}
        onConfirm={deletion.handleDeleteConfirm}
        onCancel={deletion.handleDeleteCancel}
      />
      <VerificationCodeDialog
        visible={deletion.showCodeConfirm}
        title={t('profile.account_info.delete_code_title')}
        message={t('profile.account_info.delete_code_message')}
        placeholder={t('profile.account_info.code_placeholder')}
        confirmText={t('profile.account_info.confirm_delete')}
        cancelText={t('profile.account_info.cancel')}
        resendText={t('profile.account_info.resend_code')}
        loadingText={t('profile.account_info.processing')}
        loading={deletion.isDeletingAccount}
        resending={deletion.isSendingCode}
        clearOnError={deletion.shouldClearCode}
        errorMessage={deletion.codeError}
        showError={deletion.showCodeError}
        onConfirm={deletion.handleCodeConfirm}
        onCancel={deletion.handleCodeCancel}
        onResend={deletion.handleResendCode}
      />
    </>
  );
}

interface WayOutProps {
  text: string;
  weight: '500' | '600';
  disabled: boolean;
  onPress: () => void;
}

function WayOut({ text, weight, disabled, onPress }: WayOutProps) {
  const { colors } = useThemeContext();
  return (
    <Pressable
      role="button"
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        { backgroundColor: colors.card.background },
        (disabled || pressed) && styles.resting,
      ]}
    >
      <Text style={[styles.text, { color: colors.status.error, fontWeight: weight }]}>{text}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: 52,
    marginTop: 12,
    marginBottom: 16,
    marginHorizontal: SCREEN_EDGE,
    paddingHorizontal: 16,
    borderRadius: RADIUS.card,
    alignItems: 'center',
    justifyContent: 'center',
  },
  resting: { opacity: 0.6 },
  text: { fontSize: 15, textAlign: 'center' },
  note: { marginTop: -4, marginHorizontal: 32, fontSize: 12, lineHeight: 18, textAlign: 'center' },
});
