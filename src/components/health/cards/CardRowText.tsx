/*
 * Shows a card's title and description, both looked up in the translations by the card's id. A new
 * id therefore needs a text under `sections` and one under `descs`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import type { HealthCardId } from '@/domain/health/healthCards';

/** What a card is called, and what stands on it. */
export function CardRowText({ id }: { id: HealthCardId }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  return (
    <View style={styles.texts}>
      <Text numberOfLines={1} style={[styles.title, { color: colors.text }]}>
        {t(`health.cards.sections.${id}`)}
      </Text>
      <Text numberOfLines={2} style={[styles.about, { color: colors.textSecondary }]}>
        {t(`health.cards.descs.${id}`)}
      </Text>
    </View>
  );
}

/**
 * `flex: 1` makes the texts take the free width, so that a button beside them keeps its place at
 * the edge.
 */
const styles = StyleSheet.create({
  texts: { flex: 1, gap: 2 },
  title: { fontSize: TEXT_SIZE.body, fontWeight: '600' },
  about: { fontSize: TEXT_SIZE.tiny },
});
