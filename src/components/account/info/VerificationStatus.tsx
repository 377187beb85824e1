import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Spinner } from '@/components/shell/Spinner';
import { useInk, useThemeContext } from '@/components/ui/theme';
import { accountInfoStyles } from './accountInfoStyles';
import { InfoRow } from './InfoRow';

interface Props {
  /** There is an address. */
  bound: boolean;
  verified: boolean;
  hasSentEmail: boolean;
  isResending: boolean;
  isRefreshing: boolean;
  onResend: () => void;
  onRefresh: () => void;
}

/** Whether the user has confirmed their address, and the way to do it. */
export function VerificationStatus(props: Props) {
  const { t } = useLocalization();
  return (
    <InfoRow label={t('profile.account_info.email_verification')}>
      <View style={styles.right}>
        <State {...props} />
      </View>
    </InfoRow>
  );
}

function State({ bound, verified, hasSentEmail, isResending, isRefreshing, onResend, onRefresh }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const ink = useInk();
  if (!bound) {
    return (
      <Text style={[styles.state, { color: colors.textSecondary }]}>
        {t('profile.account_info.not_bound')}
      </Text>
    );
  }
  if (verified) {
    return (
      <Text style={[styles.state, { color: ink(colors.status.success) }]}>
        {t('profile.account_info.verified')}
      </Text>
    );
  }
  return (
    <>
      {hasSentEmail && (
        <Action
          text={t('profile.account_info.refresh_status')}
          color={colors.textSecondary}
          isRunning={isRefreshing}
          onPress={onRefresh}
        />
      )}
      <Action
        text={t('profile.account_info.resend_verification')}
        color={ink(colors.status.warning)}
        isRunning={isResending}
        onPress={onResend}
      />
    </>
  );
}

interface ActionProps {
  text: string;
  color: string;
  isRunning: boolean;
  onPress: () => void;
}

const Action = ({ text, color, isRunning, onPress }: ActionProps) => (
  <Pressable
    role="button"
    aria-label={text}
    aria-busy={isRunning}
    disabled={isRunning}
    hitSlop={12}
    onPress={onPress}
    style={({ pressed }) => pressed && accountInfoStyles.pressed}
  >
    {isRunning ? (
      <Spinner size="small" color={color} />
    ) : (
      <Text style={[styles.action, { color }]}>{text}</Text>
    )}
  </Pressable>
);

const styles = StyleSheet.create({
  right: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    columnGap: 14,
    rowGap: 8,
  },
  state: { fontSize: 15, fontWeight: '500' },
  action: { fontSize: 14, fontWeight: '600' },
});
