import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Glyph, type GlyphName } from '@/components/ui/glyphs';
import { FOCUS_INSIDE, RADIUS, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';

interface FoldHeadingProps {
  icon: GlyphName;
  title: string;
  isOpen: boolean;
  onToggle: () => void;
  /** A button beside the title, which does not fold. */
  accessory?: ReactNode;
  /** What is inside, in a few words. */
  summary?: ReactNode;
  /** The same for screen readers. */
  summaryText?: string;
}

/** The heading of a section that a tap folds away or opens. */
export function FoldHeading(props: FoldHeadingProps) {
  const { icon, title, isOpen, onToggle, accessory, summary, summaryText } = props;
  const { colors } = useThemeContext();
  return (
    <View style={styles.row}>
      {/* Beneath the rest, because a button can't hold another one. */}
      <Pressable
        role="button"
        aria-expanded={isOpen}
        aria-label={summaryText ? `${title}: ${summaryText}` : title}
        onPress={onToggle}
        style={({ pressed }) => [
          styles.press,
          pressed && { backgroundColor: colors.button.secondary, opacity: 0.5 },
        ]}
      />
      <View style={styles.content}>
        <View style={styles.line}>
          <View style={styles.title}>
            <View style={styles.icon}>
              <Glyph name={icon} size={16} color={colors.textSecondary} />
            </View>
            <Text aria-hidden style={[styles.text, { color: colors.text }]}>
              {title}
            </Text>
          </View>
          {accessory}
        </View>
        {summary ? <View style={styles.summary}>{summary}</View> : null}
      </View>
      <View style={styles.chevron}>
        <Glyph name={isOpen ? 'chevron-up' : 'chevron-down'} size={12} color={colors.textSecondary} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 52, paddingVertical: SPACE.s },
  press: {
    ...StyleSheet.absoluteFill,
    marginHorizontal: -SPACE.s,
    borderRadius: RADIUS.button,
    ...FOCUS_INSIDE,
  },
  // What doesn't fit beside the title goes below it.
  content: {
    pointerEvents: 'box-none',
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: SPACE.s,
    rowGap: 6,
  },
  line: {
    pointerEvents: 'box-none',
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
    maxWidth: '100%',
  },
  title: { pointerEvents: 'none', flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  icon: { width: 20, alignItems: 'center' },
  text: { flexShrink: 1, fontSize: TEXT_SIZE.field, fontWeight: '600' },
  summary: { pointerEvents: 'none', maxWidth: '100%' },
  chevron: { pointerEvents: 'none' },
});
