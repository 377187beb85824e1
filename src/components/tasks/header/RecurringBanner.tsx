import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { DoodleIcon } from '@/components/ui/doodles';
import { RADIUS, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { TEAL_TIP_PALETTE } from '@/components/ui/whatsNext';

/** Says what the list of repeating tasks is. */
export function RecurringBanner() {
  const { t } = useLocalization();
  const { currentTheme } = useThemeContext();
  const { surface, ink, ring } = TEAL_TIP_PALETTE[currentTheme];
  return (
    <View style={[styles.banner, { backgroundColor: surface }]}>
      <View style={[styles.ring, { borderColor: ring }]}>
        <DoodleIcon name="calendar" size={28} dark={currentTheme === 'dark'} />
      </View>
      <View style={styles.texts}>
        <Text style={[styles.title, { color: ink }]}>{t('tasks.filter.recurring_template_title')}</Text>
        <Text style={[styles.subtitle, { color: ink }]}>{t('tasks.filter.recurring_template_subtitle')}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { flexDirection: 'row', alignItems: 'center', gap: 14, padding: 14, borderRadius: RADIUS.paper },
  ring: {
    width: 48,
    height: 48,
    borderRadius: 24,
    borderWidth: 1.5,
    alignItems: 'center',
    justifyContent: 'center',
  },
  texts: { flex: 1, gap: 3 },
  title: { fontSize: TEXT_SIZE.body, fontWeight: '700' },
  subtitle: { fontSize: TEXT_SIZE.small, lineHeight: 18, opacity: 0.8 },
});
