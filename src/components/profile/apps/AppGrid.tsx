import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { type DragScroll, useRowSlots } from '@/components/ui/list';
import { SPACE } from '@/components/ui/theme';
import { AppCell, type AppMark } from './AppCell';

const COLUMNS = 3;
const ROW_GAP = 12;

interface Props {
  ids: readonly string[];
  page: DragScroll;
  mark: AppMark;
  onReorder: (ids: string[]) => void;
}

/** Apps in rows of three, which can be dragged to other places among them. */
export function AppGrid({ ids, page, mark, onReorder }: Props) {
  const { fontScale } = useWindowDimensions();
  const [width, setWidth] = useState(0);
  const slots = useRowSlots(ids, { columns: COLUMNS });
  // The picture, and a title of two lines.
  const height = 56 + 2 * 15 * fontScale;
  const measure = (whole: number) => {
    slots.pitch.set({ x: whole / COLUMNS, y: height + ROW_GAP });
    setWidth(whole / COLUMNS);
  };
  const rows = Math.ceil(ids.length / COLUMNS);
  return (
    <View
      onLayout={({ nativeEvent }) => measure(nativeEvent.layout.width)}
      style={[styles.grid, { height: rows * height + (rows - 1) * ROW_GAP }]}
    >
      {width > 0
        ? ids.map((id, place) => (
            <AppCell
              key={id}
              id={id}
              place={place}
              slots={slots}
              page={page}
              mark={mark}
              size={{ width, height }}
              onDrop={(order) => {
                if (order.join() !== ids.join()) onReorder(order);
              }}
            />
          ))
        : null}
    </View>
  );
}

const styles = StyleSheet.create({
  // The room for the titles' second line mostly stays empty.
  grid: { zIndex: 1, marginBottom: -SPACE.s },
});
