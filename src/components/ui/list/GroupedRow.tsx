import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RADIUS, SPACE, useThemeContext } from '@/components/ui/theme';
import type { TaskListRowItem } from '@/domain/tasks/taskListRows';

interface Props {
  item: Pick<TaskListRowItem, 'groupStart' | 'groupEnd'>;
  children: ReactNode;
}

/** Lets the rows of a group look like one card, with fine lines between them. */
export function GroupedRow({ item: { groupStart, groupEnd }, children }: Props) {
  const { card, divider } = useThemeContext().colors;
  return (
    <View
      style={[
        styles.row,
        { backgroundColor: card.background },
        groupStart && styles.first,
        groupEnd && styles.last,
      ]}
    >
      {children}
      {groupStart ? null : <View style={[styles.line, { backgroundColor: divider }]} />}
    </View>
  );
}

/** Above a group that no divider parts from the one before. */
export const GROUP_GAP = SPACE.l;

const styles = StyleSheet.create({
  row: { overflow: 'hidden' },
  first: { borderTopLeftRadius: RADIUS.small, borderTopRightRadius: RADIUS.small },
  last: { borderBottomLeftRadius: RADIUS.small, borderBottomRightRadius: RADIUS.small },
  line: { position: 'absolute', top: 0, left: 52, right: 0, height: StyleSheet.hairlineWidth },
});
