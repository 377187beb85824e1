/*
 * Turns what cardLooks returns into one bubble per subject, with the subject as caption and its
 * looks below in their given order. Each look is a finished element, and its own key is used again
 * for the slot around it, so the looks of one subject need distinct keys.
 */
import { StyleSheet, View } from 'react-native';
import { BUBBLE_RADIUS } from '@/components/chat/message/styles';
import { getChatBackground, SPACE, useThemeContext } from '@/components/ui/theme';
import { Caption, SampleGroup } from '../Sample';
import { cardLooks } from './cardLooks';

/** The cards under the assistant's replies, in the bubble that holds them. */
export function CardSamples() {
  const { colors, currentTheme } = useThemeContext();
  const backgroundColor = getChatBackground(currentTheme === 'dark', colors.background);
  return (
    <SampleGroup title="What the assistant did" from="@/components/chat/message/cards">
      <View style={[styles.chat, { backgroundColor }]}>
        {Object.entries(cardLooks()).map(([subject, looks]) => (
          <View key={subject} style={[styles.bubble, { backgroundColor: colors.card.background }]}>
            <Caption text={subject} />
            {looks.map((look) => (
              <View key={look.key} style={styles.slot}>
                {look}
              </View>
            ))}
          </View>
        ))}
      </View>
    </SampleGroup>
  );
}

/**
 * A fixed width, not a maximum, keeps the bubbles equally wide whatever their cards contain.
 */
const styles = StyleSheet.create({
  chat: { padding: SPACE.s, gap: SPACE.m },
  bubble: { width: '85%', borderRadius: BUBBLE_RADIUS, paddingHorizontal: 14, paddingVertical: 10 },
  slot: { marginTop: 4 },
});
