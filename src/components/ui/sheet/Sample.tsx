/*
 * Gives the sample sections their common layout: a titled group, a wrapping row, a small caption
 * and a button. None of these parts keeps state; ShowButton only draws the selected flag it is
 * given and reports the press, so the choice lives in the section that uses it. SampleGroup insets
 * its heading by SCREEN_EDGE but leaves its children at full width, so a child that needs a margin
 * goes into a SampleRow or brings its own padding.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { RADIUS, SCREEN_EDGE, useThemeContext } from '@/components/ui/theme';

interface SampleGroupProps {
  title: string;
  /** Where the parts are imported from. */
  from: string;
  children: ReactNode;
}

export function SampleGroup({ title, from, children }: SampleGroupProps) {
  const { colors } = useThemeContext();
  return (
    <View style={styles.group}>
      <View style={styles.heading}>
        <Text role="heading" style={[styles.title, { color: colors.text }]}>
          {title}
        </Text>
        <Text selectable style={[styles.from, { color: colors.textSecondary }]}>
          {from}
        </Text>
      </View>
      {children}
    </View>
  );
}

/** Samples side by side, in as many rows as they need. */
export function SampleRow({ children }: { children: ReactNode }) {
  return <View style={styles.row}>{children}</View>;
}

/**
 * Has no side padding of its own, so the parent, such as a SampleRow, has to give it some.
 */
export function Caption({ text }: { text: string }) {
  const { colors } = useThemeContext();
  return <Text style={[styles.caption, { color: colors.textSecondary }]}>{text}</Text>;
}

interface ShowButtonProps {
  text: string;
  /**
   * Left out for a button that only starts something: aria-pressed is then undefined instead of
   * false, and the plain colours are used.
   */
  selected?: boolean;
  onPress: () => void;
}

/** Opens a sample that does not stand on the page by itself. */
export function ShowButton({ text, selected, onPress }: ShowButtonProps) {
  const { colors } = useThemeContext();
  return (
    <Pressable
      role="button"
      aria-pressed={selected}
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        {
          backgroundColor: selected ? colors.button.ink : colors.card.background,
          borderColor: colors.input.border,
        },
        pressed && { opacity: 0.6 },
      ]}
    >
      <Text style={{ fontSize: 14, color: selected ? '#FFFFFF' : colors.text }}>{text}</Text>
    </Pressable>
  );
}

/**
 * The group's gap spaces its heading and its direct children, so samples need no margins between
 * them.
 */
const styles = StyleSheet.create({
  group: { marginTop: 32, gap: 12 },
  heading: { paddingHorizontal: SCREEN_EDGE, gap: 2 },
  title: { fontSize: 20, fontWeight: '700' },
  from: { fontSize: 12 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: SCREEN_EDGE,
  },
  caption: { fontSize: 12 },
  button: {
    minHeight: 40,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: RADIUS.pill,
    borderWidth: StyleSheet.hairlineWidth,
  },
});
