import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useThemeContext } from '@/components/ui/theme';
import { useLocalization } from './LocalizationProvider';
import { ScreenMessage } from './ScreenMessage';

interface Props {
  onRetry: () => void;
  onLeave: () => void;
}

/** Stands in for a screen that failed while it was shown. */
export function ScreenRecovery({ onRetry, onLeave }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  return (
    <View style={[styles.page, { backgroundColor: colors.background }]}>
      <ScreenMessage
        doodle="wrench"
        title={t('errors.screen_failed')}
        text={t('errors.screen_failed_desc')}
        action={t('common.retry')}
        onAction={onRetry}
      />
      <Pressable accessibilityRole="link" onPress={onLeave} style={styles.leave}>
        <Text style={[styles.leaveText, { color: colors.textSecondary }]}>{t('errors.go_home')}</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  leave: { minHeight: 48, marginBottom: 32, alignItems: 'center', justifyContent: 'center' },
  leaveText: { fontSize: 15, fontWeight: '500', textDecorationLine: 'underline' },
});
