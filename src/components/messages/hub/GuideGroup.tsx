/*
 * Draws a card of tips that opens and closes, and the bulleted row such tips are made of. The card
 * keeps no state: its parent says whether it is open and hears of each press. The texts are not
 * passed in either; they are looked up by topic and number, so the record only has to carry how
 * many there are.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { MOTION_DURATION } from '@/components/ui/motion';
import { RADIUS, SPACE, TEXT_SIZE, TOUCH_HEIGHT, useThemeContext } from '@/components/ui/theme';
import { dynamicKey } from '@/i18n';
import type { GuideGroupRecord } from './guideGroups';

interface Props {
  group: GuideGroupRecord;
  isOpen: boolean;
  /**
   * Called for opening and closing alike; the parent decides which of the two it is.
   */
  onPress: () => void;
}

/** Tips on one part of the app, behind their heading. */
export function GuideGroup({ group: { topic, family, icon, tips }, isOpen, onPress }: Props) {
  // All texts are found by name: the topic 'task_form' with 4 tips takes its title from
  // group_task_form and its tips from task_form_0 to task_form_3.
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  // Shared by the icon, the title and the border. A closed card keeps its border but makes it
  // transparent, so nothing shifts by a pixel on opening.
  const color = isOpen ? colors.accent.blue : colors.text;
  return (
    <View
      style={[
        styles.card,
        { backgroundColor: colors.card.background, borderColor: isOpen ? color : 'transparent' },
      ]}
    >
      <Pressable
        role="button"
        aria-expanded={isOpen}
        onPress={onPress}
        style={({ pressed }) => [styles.heading, pressed && { opacity: 0.6 }]}
      >
        <View style={styles.icon}>
          <Glyph family={family} name={icon} size={20} color={color} />
        </View>
        <Text style={[styles.title, { color }]}>{t(dynamicKey('tips', `group_${topic}`))}</Text>
        <Glyph name={isOpen ? 'chevron-up' : 'chevron-down'} size={12} color={colors.textSecondary} />
      </Pressable>
      {isOpen ? (
        <Animated.View entering={FadeIn.duration(MOTION_DURATION.exit)} style={styles.tips}>
          {Array.from({ length: tips }, (_, at) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the tips are numbered
            <Tip key={at} text={t(dynamicKey('tips', `${topic}_${at}`))} />
          ))}
        </Animated.View>
      ) : null}
    </View>
  );
}

/**
 * The bullet is a text of its own beside the words, so the wrapped lines of a long tip stay clear
 * of it.
 */
export function Tip({ text }: { text: string }) {
  const { colors } = useThemeContext();
  return (
    <View style={styles.tip}>
      <Text style={[styles.text, { color: colors.textSecondary }]}>•</Text>
      <Text style={[styles.text, styles.words, { color: colors.text }]}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: RADIUS.card, borderWidth: 1 },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    minHeight: TOUCH_HEIGHT + 8,
    paddingHorizontal: SPACE.l,
  },
  icon: { width: 22, alignItems: 'center' },
  title: { flex: 1, fontSize: TEXT_SIZE.body, fontWeight: '600' },
  tips: { paddingHorizontal: SPACE.l, paddingBottom: SPACE.l, gap: SPACE.s },
  tip: { flexDirection: 'row', gap: SPACE.s },
  text: { fontSize: 14, lineHeight: 21 },
  words: { flex: 1 },
});
