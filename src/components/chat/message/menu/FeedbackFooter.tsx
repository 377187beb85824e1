import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { RADIUS, SPACE, TEXT_SIZE, TOUCH_HEIGHT, useThemeContext } from '@/components/ui/theme';

interface FeedbackFooterProps {
  canSubmit: boolean;
  onSubmit: () => void;
  onReport: () => void;
}

export function FeedbackFooter({ canSubmit, onSubmit, onReport }: FeedbackFooterProps) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  return (
    <View style={styles.footer}>
      <Pressable role="link" hitSlop={8} onPress={onReport} style={styles.report}>
        <Text style={[styles.reportText, { color: colors.textSecondary }]}>
          {t('chat.rating.report_issue')}
        </Text>
      </Pressable>
      <Pressable
        role="button"
        disabled={!canSubmit}
        onPress={onSubmit}
        style={[styles.submit, { backgroundColor: colors.button.ink }, !canSubmit && styles.resting]}
      >
        <Text style={styles.submitText}>{t('chat.rating.submit')}</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SPACE.m,
    paddingTop: SPACE.l,
    paddingHorizontal: SPACE.l + 4,
  },
  report: { flexShrink: 1, minHeight: TOUCH_HEIGHT, justifyContent: 'center' },
  reportText: { fontSize: 14, textDecorationLine: 'underline' },
  submit: {
    minHeight: TOUCH_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: SPACE.xl,
    borderRadius: RADIUS.pill,
  },
  submitText: { color: '#FFFFFF', fontSize: TEXT_SIZE.body, fontWeight: '600' },
  resting: { opacity: 0.4 },
});
