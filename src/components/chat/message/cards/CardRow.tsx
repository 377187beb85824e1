import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Glyph, type MaterialGlyph, type RoundedGlyph } from '@/components/ui/glyphs';
import { useThemeContext } from '@/components/ui/theme';

export type CardIcon =
  | { family?: 'rounded'; name: RoundedGlyph; color: string }
  | { family: 'material'; name: MaterialGlyph; color: string };

interface CardRowProps {
  icon: CardIcon;
  title: string;
  titleLines?: number;
  /** The thing is done with: its title is struck through. */
  isDone?: boolean;
  /** The card opens something. */
  hasChevron?: boolean;
  /** Under the title, mostly `CardLabels`. */
  children?: ReactNode;
}

/** What most cards hold: a sign, a title with a few words under it, and the way on. */
export function CardRow({ icon, title, titleLines = 2, isDone, hasChevron = true, children }: CardRowProps) {
  const { colors } = useThemeContext();
  const { family = 'rounded', name, color } = icon;
  return (
    <View style={styles.row}>
      <Glyph family={family} name={name} size={22} color={color} />
      <View style={styles.column}>
        <Text
          numberOfLines={titleLines}
          style={[
            styles.title,
            { color: colors.text },
            isDone && [styles.done, { color: colors.textSecondary }],
          ]}
        >
          {title}
        </Text>
        {children}
      </View>
      {hasChevron ? (
        <Glyph family="rounded" name="chevron-forward" size={16} color={colors.textSecondary} />
      ) : null}
    </View>
  );
}

/** Small facts side by side, in as many rows as they need. */
export function CardLabels({ children }: { children: ReactNode }) {
  return <View style={styles.labels}>{children}</View>;
}

interface CardLabelProps {
  /** The quiet one when absent. */
  color?: string;
  lines?: number;
  /** Digits keep their place. */
  isNumber?: boolean;
  children: ReactNode;
}

export function CardLabel({ color, lines, isNumber, children }: CardLabelProps) {
  const { colors } = useThemeContext();
  return (
    <Text
      numberOfLines={lines}
      style={[styles.label, { color: color ?? colors.textSecondary }, isNumber && styles.number]}
    >
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  column: { flex: 1, gap: 2 },
  title: { fontSize: 15, fontWeight: '600', lineHeight: 21 },
  done: { textDecorationLine: 'line-through' },
  labels: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 2 },
  label: { fontSize: 12, fontWeight: '500', lineHeight: 17, flexShrink: 1 },
  number: { fontVariant: ['tabular-nums'] },
});
