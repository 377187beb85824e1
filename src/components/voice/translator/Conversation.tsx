import { useRef } from 'react';
import { FlatList, Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Spinner } from '@/components/shell/Spinner';
import {
  RADIUS,
  SCREEN_EDGE,
  SPACE,
  TEXT_SIZE,
  useInk,
  useThemeContext,
  withAlpha,
} from '@/components/ui/theme';
import type { TranslatorTurn } from '@/domain/voice/translation';

interface Props {
  turns: TranslatorTurn[];
  /** What is still being understood. */
  live: { id: string; text: string }[];
  playingId: string | null;
  /** Reads a translation aloud. */
  onPress: (turn: TranslatorTurn) => void;
}

/** What was said and how it was translated; it follows what is new. */
export function Conversation({ turns, live, playingId, onPress }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const list = useRef<FlatList<TranslatorTurn>>(null);
  return (
    <FlatList
      ref={list}
      data={turns}
      keyExtractor={({ id }, index) => `${index} ${id}`}
      renderItem={({ item }) => (
        <TurnBubble turn={item} isPlaying={item.id === playingId} onPress={onPress} />
      )}
      ListEmptyComponent={
        live.length === 0 ? (
          <Text style={[styles.empty, { color: colors.textSecondary }]}>{t('translator.empty')}</Text>
        ) : null
      }
      ListFooterComponent={<LiveItems live={live} />}
      // The list's own way to its end reckons with lengths that it doesn't know yet.
      onContentSizeChange={(_, height) => list.current?.scrollToOffset({ offset: height, animated: false })}
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
}

function LiveItems({ live }: Pick<Props, 'live'>) {
  const { t } = useLocalization();
  const { textSecondary: color } = useThemeContext().colors;
  return live.map(({ id, text }) => (
    <View key={id} style={[styles.bubble, styles.live, { borderColor: color }]}>
      {text ? null : <Spinner size="small" color={color} />}
      <Text style={[styles.text, { color }]}>{text || t('translator.recognizing')}</Text>
    </View>
  ));
}

interface BubbleProps extends Pick<Props, 'onPress'> {
  turn: TranslatorTurn;
  isPlaying: boolean;
}

function TurnBubble({ turn, isPlaying, onPress }: BubbleProps) {
  const { colors } = useThemeContext();
  const ink = useInk();
  const isMine = turn.speaker === 'me';
  return (
    <Pressable
      role="button"
      onPress={() => onPress(turn)}
      style={({ pressed }) => [
        styles.bubble,
        isMine ? styles.mine : styles.theirs,
        { backgroundColor: isMine ? withAlpha(colors.primary, 0x12) : colors.card.background },
        { borderColor: isPlaying ? colors.primary : 'transparent' },
        pressed && styles.pressed,
      ]}
    >
      <Text style={[styles.text, { color: colors.text }]}>{turn.text}</Text>
      <Text style={[styles.translation, { color: ink(colors.primary) }]}>{turn.translation}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { flexGrow: 1, paddingHorizontal: SCREEN_EDGE, paddingTop: SPACE.m },
  empty: { margin: 'auto', maxWidth: 300, fontSize: TEXT_SIZE.body, lineHeight: 22, textAlign: 'center' },
  bubble: {
    maxWidth: '85%',
    marginBottom: SPACE.m,
    gap: SPACE.xs,
    padding: SPACE.m,
    borderRadius: RADIUS.card,
    borderWidth: 1.5,
  },
  mine: { alignSelf: 'flex-end' },
  theirs: { alignSelf: 'flex-start' },
  live: { flexDirection: 'row', alignSelf: 'center', borderStyle: 'dashed' },
  pressed: { opacity: 0.7 },
  text: { fontSize: TEXT_SIZE.field, lineHeight: 22 },
  translation: { fontSize: TEXT_SIZE.field, fontWeight: '600', lineHeight: 22 },
});
