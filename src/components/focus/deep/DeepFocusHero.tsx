import { StyleSheet, Text, View } from 'react-native';
import { cardTypeLabel } from '@/components/home/cards/cardWords';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { getCardIllustration, ILLUSTRATION_BACKGROUND, Illustration } from '@/components/ui/illustrations';
import { RADIUS, SPACE, TEXT_SIZE, useThemeContext, withAlpha } from '@/components/ui/theme';
import { formatEstimatedDuration } from '@/domain/focus/durationTexts';
import type { ActionCard } from '@/domain/home/actionCard';

interface Props {
  card: ActionCard | null;
  /** Of the task or habit, where there is no card. */
  title: string | undefined;
}

/** What is being worked on. */
export function DeepFocusHero({ card, title }: Props) {
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  const summary = card?.title || title || t('focus.task_placeholder');
  if (!card) {
    return (
      <Text role="heading" numberOfLines={2} style={[styles.title, styles.alone, { color: colors.text }]}>
        {summary}
      </Text>
    );
  }
  const time = card.estimatedMinutes > 0 ? ` · (${formatEstimatedDuration(card.estimatedMinutes, t)})` : '';
  const paper = currentTheme === 'dark' ? withAlpha(colors.text, 0x14) : ILLUSTRATION_BACKGROUND;
  return (
    <View style={styles.hero}>
      <Illustration
        picture={getCardIllustration(card)}
        style={[styles.picture, { backgroundColor: paper }]}
      />
      <View style={styles.words}>
        <Text numberOfLines={1} style={[styles.type, { color: colors.textSecondary }]}>
          {cardTypeLabel(card, t) + time}
        </Text>
        <Text role="heading" numberOfLines={3} style={[styles.title, { color: colors.text }]}>
          {summary}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  hero: { flexDirection: 'row', alignItems: 'center', gap: SPACE.l },
  picture: { width: 96, height: 96, borderRadius: RADIUS.paper },
  words: { flex: 1, gap: SPACE.xs },
  type: { fontSize: TEXT_SIZE.small, fontWeight: '600' },
  title: { fontSize: 22, lineHeight: 29, fontWeight: '700' },
  alone: { textAlign: 'center' },
});
