import { isValidElement, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Glyph, type MaterialGlyph, type RoundedGlyph } from '@/components/ui/glyphs';
import { useInk, useThemeContext } from '@/components/ui/theme';

type CardIcon =
  | { family?: 'rounded'; name: RoundedGlyph; color: string }
  | { family: 'material'; name: MaterialGlyph; color: string };

interface CardRowProps {
  /** Or a drawing as large as a sign. */
  icon: CardIcon | ReactElement;
  iconSize?: number;
  /** Beside the title, not in the middle. */
  isIconOnTop?: boolean;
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
export function CardRow({
  icon,
  iconSize = 22,
  isIconOnTop,
  title,
  titleLines = 2,
  isDone,
  hasChevron = true,
  children,
}: CardRowProps) {
  const { colors } = useThemeContext();
  return (
    <View style={styles.row}>
      {isValidElement(icon) ? (
        icon
      ) : (
        <Glyph
          family="rounded"
          {...(icon as CardIcon)}
          size={iconSize}
          // However large the sign, the texts of all cards begin in one line.
          style={[{ marginHorizontal: (22 - iconSize) / 2 }, isIconOnTop && styles.iconOnTop]}
        />
      )}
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
  text: string;
  /** The quiet one when absent. */
  color?: string;
  lines?: number;
  /** Digits keep their place. */
  isNumber?: boolean;
  isQuote?: boolean;
  icon?: RoundedGlyph;
}

export function CardLabel({ text, color: given, lines, isNumber, isQuote, icon }: CardLabelProps) {
  const { colors } = useThemeContext();
  const color = useInk()(given ?? colors.textSecondary);
  const label = (
    <Text
      numberOfLines={lines}
      style={[styles.label, { color }, isNumber && styles.number, isQuote && styles.quote]}
    >
      {text}
    </Text>
  );
  if (!icon) return label;
  return (
    <View style={styles.signed}>
      <Glyph family="rounded" name={icon} size={14} color={color} />
      {label}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  iconOnTop: { alignSelf: 'flex-start' },
  column: { flex: 1, gap: 2 },
  title: { fontSize: 15, fontWeight: '600', lineHeight: 21 },
  done: { textDecorationLine: 'line-through' },
  labels: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 2 },
  label: { fontSize: 12, fontWeight: '500', lineHeight: 17, flexShrink: 1 },
  signed: { flexDirection: 'row', alignItems: 'center', gap: 4, flexShrink: 1 },
  quote: { fontStyle: 'italic' },
  number: { fontVariant: ['tabular-nums'] },
});
