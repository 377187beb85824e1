import { StyleSheet, Text, View } from 'react-native';
import {
  RADIUS,
  SPACE,
  TEXT_SIZE,
  type ThemeColors,
  useThemeContext,
  withAlpha,
} from '@/components/ui/theme';
import { type LightBlock, type LightPart, lightMarkdown } from '@/domain/markdown/lightMarkdown';

interface Props {
  content: string;
  /** `page`: headings are broad bands. `letter`: smaller, the headings no wider than their words, and without notes. */
  look?: 'page' | 'letter';
}

/** What the assistant has written down by itself; people can copy from it. */
export function LightMarkdown({ content, look = 'page' }: Props) {
  const blocks = lightMarkdown(content, { hasNotes: look === 'page' });
  return (
    <View>
      {blocks.map((block, line) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a line is known by its place
        <Block key={line} block={block} look={look} />
      ))}
    </View>
  );
}

function Block({ block, look }: { block: LightBlock; look: NonNullable<Props['look']> }) {
  const { colors } = useThemeContext();
  const size = look === 'page' ? styles.pageText : styles.letterText;
  switch (block.kind) {
    case 'heading':
      return (
        <View style={[LOOKS[look][block.level].band, { backgroundColor: bandColor(block, look, colors) }]}>
          <Text selectable role="heading" style={[LOOKS[look][block.level].text, { color: colors.text }]}>
            {block.text}
          </Text>
        </View>
      );
    case 'item':
      return (
        <View style={styles.item}>
          <Text style={[size, { color: colors.textSecondary }]}>•</Text>
          <Parts parts={block.parts} style={[size, styles.itemText]} />
        </View>
      );
    case 'rule':
      return <View style={[styles.rule, { backgroundColor: colors.card.border }]} />;
    case 'note':
      return (
        <Text selectable style={[styles.note, { color: colors.textSecondary }]}>
          {block.text}
        </Text>
      );
    case 'gap':
      return <View style={styles.gap} />;
    case 'paragraph':
      return <Parts parts={block.parts} style={size} />;
  }
}

function Parts({ parts, style }: { parts: LightPart[]; style: object }) {
  const { colors } = useThemeContext();
  return (
    <Text selectable style={[style, { color: colors.text }]}>
      {parts.map(({ text, isBold }, place) =>
        isBold ? (
          // biome-ignore lint/suspicious/noArrayIndexKey: a part is known by its place
          <Text key={place} style={styles.bold}>
            {text}
          </Text>
        ) : (
          text
        ),
      )}
    </Text>
  );
}

function bandColor(
  { level, tone }: Extract<LightBlock, { kind: 'heading' }>,
  look: NonNullable<Props['look']>,
  { accent, status, tint }: ThemeColors,
): string {
  if (level === 1) return withAlpha(tint, 0x15);
  if (level === 3 && look === 'letter') return 'transparent';
  const tones = [accent.purple, accent.mint, accent.blue, status.success];
  const color = tones[tone];
  if (!color) return withAlpha(tint, level === 2 ? 0x15 : 0x12);
  return withAlpha(color, level === 2 ? 0x20 : 0x15);
}

const band = {
  marginVertical: SPACE.s,
  paddingVertical: SPACE.s,
  paddingHorizontal: SPACE.m,
  borderRadius: RADIUS.button,
};

const styles = StyleSheet.create({
  pageText: { fontSize: TEXT_SIZE.field, lineHeight: 24 },
  letterText: { fontSize: TEXT_SIZE.body, lineHeight: 24 },
  bold: { fontWeight: '700' },
  item: { flexDirection: 'row', gap: SPACE.s, marginVertical: 2, paddingLeft: SPACE.xs },
  itemText: { flex: 1 },
  rule: { height: 1, marginVertical: SPACE.l },
  gap: { height: SPACE.s },
  note: { fontSize: 14, lineHeight: 20, fontStyle: 'italic', textAlign: 'center' },
  broadBand: { ...band, paddingVertical: SPACE.m },
  band,
  chip: { ...band, alignSelf: 'flex-start' },
  bare: { marginTop: SPACE.s },
});

const LOOKS = {
  page: {
    1: { band: styles.broadBand, text: { fontSize: 24, fontWeight: '700', textAlign: 'center' } },
    2: { band: styles.band, text: { fontSize: 20, fontWeight: '600' } },
    3: { band: styles.band, text: { fontSize: 18, fontWeight: '600' } },
  },
  letter: {
    1: { band: styles.broadBand, text: { fontSize: 22, fontWeight: '700' } },
    2: { band: styles.chip, text: { fontSize: 17, fontWeight: '700' } },
    3: { band: styles.bare, text: { fontSize: 15, fontWeight: '600' } },
  },
} as const;
