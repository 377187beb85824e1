/*
 * Draws a message as a card that can be pressed: a picture on the left, and title, summary and age
 * on the right. The picture is the message's cover or, without one, the icon of its kind on a pale
 * ground of the same colour. Unread messages have a bolder title and a dot. The card changes
 * nothing itself; the press goes to the list, which knows where the message leads.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { Image } from '@/components/ui/image';
import { RADIUS, SPACE, TEXT_SIZE, useThemeContext, withAlpha } from '@/components/ui/theme';
import { newsAge } from '@/domain/messages/messageAges';
import { coverOf, newsText } from '@/domain/messages/newsTexts';
import type { SystemMessage } from '@/domain/messages/systemMessage';
import { useMinute } from '@/hooks/calendar/useToday';
import { messageKind } from '../messageKind';

interface Props {
  message: SystemMessage;
  /**
   * Gets no argument, so the list has to bind the message to it.
   */
  onPress: () => void;
}

/** One message of the makers, in a list. */
export function SystemMessageCard({ message, onPress }: Props) {
  // The locale goes into the lookup of title and summary and into the age. Whether there is a
  // summary row at all depends on message.summary alone; null or an empty text leaves it out.
  const { t, locale } = useLocalization();
  const { colors } = useThemeContext();
  // The age is counted from this moment, which is passed in so that the text follows the hook's
  // value.
  const now = useMinute();
  const { icon, color } = messageKind(message.type, colors);
  // Also serves as the recycling key, so a row that is reused for another message changes its key
  // along with the picture.
  const cover = coverOf(message);
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [
        styles.card,
        { backgroundColor: colors.card.background },
        pressed && { opacity: 0.6 },
      ]}
    >
      {cover ? (
        <Image source={cover} recyclingKey={cover} contentFit="cover" alt="" style={styles.picture} />
      ) : (
        <View style={[styles.picture, { backgroundColor: withAlpha(color, 0x22) }]}>
          <Glyph name={icon} size={28} color={color} />
        </View>
      )}
      <View style={styles.texts}>
        <View style={styles.heading}>
          <Text
            numberOfLines={2}
            style={[styles.title, { color: colors.text, fontWeight: message.isRead ? '500' : '700' }]}
          >
            {newsText(message, 'title', locale)}
          </Text>
          {message.isRead ? null : <View style={[styles.dot, { backgroundColor: colors.primary }]} />}
        </View>
        {message.summary ? (
          <Text numberOfLines={2} style={[styles.summary, { color: colors.textSecondary }]}>
            {newsText(message, 'summary', locale)}
          </Text>
        ) : null}
        <Text style={[styles.age, { color: colors.textSecondary }]}>
          {newsAge(message.publishedAt, t, locale, now)}
        </Text>
      </View>
    </Pressable>
  );
}

/**
 * Cover and icon share one box of 80 by 80, which keeps the texts of all cards in line. The
 * automatic margin pushes the age to the bottom of the card when the texts are short. The dot is
 * centred on the title's first line: 6 above it plus half of its 8 make 10, half the line height
 * of 20.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: SPACE.m,
    padding: SPACE.m,
    marginBottom: SPACE.m,
    borderRadius: RADIUS.card,
  },
  picture: {
    width: 80,
    height: 80,
    borderRadius: RADIUS.button,
    alignItems: 'center',
    justifyContent: 'center',
  },
  texts: { flex: 1, gap: 2 },
  heading: { flexDirection: 'row', gap: SPACE.s },
  title: { flex: 1, fontSize: TEXT_SIZE.body, lineHeight: 20 },
  dot: { width: 8, height: 8, borderRadius: 4, marginTop: 6 },
  summary: { fontSize: TEXT_SIZE.small, lineHeight: 18 },
  age: { marginTop: 'auto', fontSize: TEXT_SIZE.tiny, textAlign: 'right' },
});
