/*
 * Draws the parsed notes of one version as a card: name and date, a title if there is one, then
 * the blocks in order. A block's type decides its form, and all but headings pass through
 * InlineText, which sets the bold parts. memo compares the props by identity, so a version or
 * palette changed in place would not be redrawn.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { RADIUS, SPACE, type ThemeColors } from '@/components/ui/theme';
import type { ChangelogBlock, ChangelogVersion } from '@/domain/messages/changelog';
import { InlineText } from './InlineText';

interface Props {
  version: ChangelogVersion;
  /**
   * Handed in as a prop, so a changed palette counts in memo's comparison and redraws the card.
   */
  colors: ThemeColors;
}

/** The notes of one version. */
export const VersionCard = memo(function VersionCard({ version, colors }: Props) {
  const { version: name, date, title, blocks } = version;
  const faint = { color: colors.textSecondary };
  return (
    <View style={[styles.card, { backgroundColor: colors.card.background }]}>
      <View style={styles.heading}>
        <Text style={[styles.version, { color: colors.text }]}>{name}</Text>
        <Text style={[styles.date, faint]}>{date}</Text>
      </View>
      {title ? <Text style={[styles.title, faint]}>{title}</Text> : null}
      {blocks.map((block, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the notes never change
        <Block key={at} block={block} colors={colors} />
      ))}
    </View>
  );
});

function Block({ block: { type, text }, colors }: { block: ChangelogBlock; colors: ThemeColors }) {
  const body = [styles.text, { color: colors.text }];
  // Heading text is drawn as it is, without the search for bold parts.
  if (type === 'heading')
    return <Text style={[styles.title, styles.subheading, { color: colors.textSecondary }]}>{text}</Text>;
  const words = <InlineText text={text} style={[body, styles.words]} boldStyle={styles.bold} />;
  if (type === 'paragraph') return words;
  // Whatever is neither heading nor paragraph ends up as a bullet, so a further type of block
  // needs its own branch above.
  return (
    <View style={styles.bullet}>
      <Text style={body}>•</Text>
      {words}
    </View>
  );
}

/**
 * words may shrink because React Native doesn't let children do so by default: beside a bullet, a
 * long text would run past the card instead of wrapping.
 */
const styles = StyleSheet.create({
  card: { padding: SPACE.l, gap: SPACE.s, borderRadius: RADIUS.card },
  heading: { flexDirection: 'row', alignItems: 'baseline', gap: SPACE.s },
  version: { fontSize: 15, fontWeight: '700' },
  date: { fontSize: 13 },
  title: { fontSize: 13, fontWeight: '600' },
  subheading: { marginTop: SPACE.m },
  text: { fontSize: 14, lineHeight: 21 },
  words: { flexShrink: 1 },
  bold: { fontWeight: '600' },
  bullet: { flexDirection: 'row', gap: SPACE.s },
});
