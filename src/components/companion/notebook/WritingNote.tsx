import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Spinner } from '@/components/shell/Spinner';
import { RADIUS, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';

/** Lies over the notebook while the assistant writes in it; the way back stays free. */
export function WritingNote({ isRenewal }: { isRenewal: boolean }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const state = isRenewal ? 'regenerating' : 'generating';
  return (
    <View style={styles.veil}>
      <View role="status" style={[styles.card, { backgroundColor: colors.card.background }]}>
        <Spinner size="large" color={colors.tint} />
        <Text style={[styles.title, { color: colors.text }]}>{t(`notebook.${state}_title`)}</Text>
        <Text style={[styles.text, { color: colors.textSecondary }]}>{t(`notebook.${state}_subtitle`)}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    padding: SPACE.xl,
    backgroundColor: 'rgba(0, 0, 0, 0.35)',
  },
  card: { maxWidth: 320, alignItems: 'center', gap: SPACE.s, padding: SPACE.xl, borderRadius: RADIUS.paper },
  title: { marginTop: SPACE.s, fontSize: TEXT_SIZE.field, fontWeight: '600', textAlign: 'center' },
  text: { fontSize: TEXT_SIZE.body, lineHeight: 21, textAlign: 'center' },
});
