import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Glyph, type GlyphName } from '@/components/ui/glyphs';
import { FOCUS_INSIDE, RADIUS, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';

export interface FoldHeadingProps {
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
      <View style={styles.title}>
        <View style={styles.icon}>
          <Glyph name={icon} size={16} color={colors.textSecondary} />
        </View>
        <Text aria-hidden style={[styles.text, { color: colors.text }]}>
          {title}
        </Text>
      </View>
      {accessory}
      <View style={styles.end}>
        {summary}
        <Glyph name={isOpen ? 'chevron-up' : 'chevron-down'} size={12} color={colors.textSecondary} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s, minHeight: 52 },
  press: {
    ...StyleSheet.absoluteFill,
    marginHorizontal: -SPACE.s,
    borderRadius: RADIUS.button,
    ...FOCUS_INSIDE,
  },
  title: { pointerEvents: 'none', flexDirection: 'row', alignItems: 'center', gap: 10 },
  icon: { width: 20, alignItems: 'center' },
  text: { fontSize: TEXT_SIZE.field, fontWeight: '600' },
  end: {
    pointerEvents: 'none',
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 10,
  },
});
