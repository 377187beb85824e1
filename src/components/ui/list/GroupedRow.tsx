import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RADIUS, SPACE, useThemeContext } from '@/components/ui/theme';

/** By which a row rounds its corners. */
export interface RowPlace {
  isFirst: boolean;
  isLast: boolean;
}

interface Props extends RowPlace {
  /** Where the line above it begins; left out, behind a picture. */
  lineFrom?: number;
  children: ReactNode;
}

/** Lets the rows of a group look like one card, with fine lines between them. */
export function GroupedRow({ isFirst, isLast, lineFrom = 52, children }: Props) {
  const { card, divider } = useThemeContext().colors;
  return (
    <View
      style={[
        styles.row,
        { backgroundColor: card.background },
        isFirst && styles.first,
        isLast && styles.last,
      ]}
    >
      {children}
      {isFirst ? null : <View style={[styles.line, { left: lineFrom, backgroundColor: divider }]} />}
    </View>
  );
}

/** Above a group that no divider parts from the one before. */
export const GROUP_GAP = SPACE.l;

const styles = StyleSheet.create({
  row: { overflow: 'hidden' },
  first: { borderTopLeftRadius: RADIUS.small, borderTopRightRadius: RADIUS.small },
  last: { borderBottomLeftRadius: RADIUS.small, borderBottomRightRadius: RADIUS.small },
  line: { position: 'absolute', top: 0, right: 0, height: StyleSheet.hairlineWidth },
});
