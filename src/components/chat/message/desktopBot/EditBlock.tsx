import { Pressable, StyleSheet, Text, View } from 'react-native';
import { FOCUS_INSIDE, useThemeContext } from '@/components/ui/theme';
import { TAG_COLORS } from '@/domain/chat/quillbeamTagTable';
import { useAnchoredToggle } from './useAnchoredToggle';

interface EditBlockProps {
  filePath: string;
  oldContent: string;
  newContent: string;
}

/** A file that the bot has changed; its lines show on demand. */
export function EditBlock({ filePath, oldContent, newContent }: EditBlockProps) {
  const { currentTheme } = useThemeContext();
  const { expanded, toggle, anchorRef } = useAnchoredToggle();
  const { orange, red, green } = TAG_COLORS[currentTheme];
  return (
    <View ref={anchorRef} style={[styles.card, { borderColor: orange.border }]}>
      <Pressable
        role="button"
        aria-expanded={expanded}
        onPress={toggle}
        style={({ pressed }) => [
          styles.header,
          FOCUS_INSIDE,
          { backgroundColor: orange.background },
          pressed && styles.pressed,
        ]}
      >
        <Text numberOfLines={1} style={[styles.path, { color: orange.text }]}>
          {filePath}
        </Text>
        <Text aria-hidden style={[styles.arrow, { color: orange.text }]}>
          {expanded ? '▲' : '▼'}
        </Text>
      </Pressable>
      {expanded ? (
        <>
          <Lines of={oldContent} sign="−" look={red} />
          <Lines of={newContent} sign="+" look={green} />
        </>
      ) : null}
    </View>
  );
}

interface LinesProps {
  of: string;
  sign: string;
  look: { background: string; text: string };
}

function Lines({ of, sign, look }: LinesProps) {
  return of
    .split('\n')
    .filter((line) => line.trim())
    .map((line, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: lines may be equal, and none moves.
      <View key={place} style={[styles.line, { backgroundColor: look.background }]}>
        <Text style={[styles.sign, { color: look.text }]}>{sign}</Text>
        <Text selectable style={[styles.code, { color: look.text }]}>
          {line}
        </Text>
      </View>
    ));
}

const code = { fontFamily: 'monospace', fontSize: 12, lineHeight: 18 };

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderRadius: 8, overflow: 'hidden' },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 36,
    paddingHorizontal: 10,
    paddingVertical: 6,
  },
  pressed: { opacity: 0.7 },
  path: { ...code, flex: 1, fontWeight: '600' },
  arrow: { fontSize: 10 },
  line: { flexDirection: 'row', paddingHorizontal: 10, paddingVertical: 1 },
  sign: { ...code, width: 16, fontWeight: '700' },
  code: { ...code, flex: 1 },
});
