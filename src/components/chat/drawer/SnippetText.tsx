import { StyleSheet, Text } from 'react-native';
import type { ConversationSearchHit } from '@/services/chat/conversationApi';

interface Props {
  snippet: ConversationSearchHit['snippet'];
  color: string;
  highlightColor: string;
}

/** The words around what a search has found, with that marked. */
export function SnippetText({ snippet, color, highlightColor }: Props) {
  const { text, matchStart, matchLength } = snippet;
  const matchEnd = matchStart + matchLength;
  const isMarked = matchStart >= 0 && matchLength > 0 && matchEnd <= text.length;
  return (
    <Text numberOfLines={2} style={[styles.text, { color }]}>
      {onOneLine(isMarked ? text.slice(0, matchStart) : text)}
      {isMarked ? (
        <Text style={[styles.match, { color: highlightColor }]}>{text.slice(matchStart, matchEnd)}</Text>
      ) : null}
      {isMarked ? onOneLine(text.slice(matchEnd)) : null}
    </Text>
  );
}

const onOneLine = (text: string) => text.replace(/\s+/g, ' ');

const styles = StyleSheet.create({
  text: { fontSize: 13, lineHeight: 18 },
  match: { fontWeight: '700' },
});
