import { type ComponentProps, type ReactElement, useMemo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { RecordListScreen } from '@/components/shell/RecordListScreen';
import type { RowPlace } from '@/components/ui/list/GroupedRow';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { keyOfRecord, type SimpleRecord } from '@/domain/records/recordWrites';

interface Section<Item> {
  title: string;
  color: string;
  items: Item[];
}

type Listed = ComponentProps<typeof RecordListScreen>;

interface Props<Item> extends Pick<Listed, 'load' | 'failedText' | 'loadingText'> {
  /** The counters and categories over the list. */
  header: ReactElement;
  sections: Section<Item>[];
  /** In place of the list when nothing is there at all. */
  empty: ReactElement | null;
  /** Under the header when nothing passes the filter. */
  nothingText: string;
  renderItem: (item: Item, place: RowPlace) => ReactElement;
}

/** What the household has, in sections, under the ways to narrow it down. */
export function StockList<Item extends SimpleRecord>(props: Props<Item>) {
  const { header, sections, empty, nothingText, renderItem, ...listed } = props;
  const { colors } = useThemeContext();
  const rows = useMemo(() => sections.flatMap(rowsOf), [sections]);
  return (
    <RecordListScreen
      {...listed}
      items={rows}
      keyOf={keyOf}
      getItemType={({ kind }) => kind}
      renderItem={(row) =>
        row.kind === 'item' ? (
          renderItem(row.item, row)
        ) : (
          <Text role="heading" style={[styles.section, { color: row.color }]}>
            {`${row.title} · ${row.count}`}
          </Text>
        )
      }
      ListHeaderComponent={<View style={styles.header}>{header}</View>}
      empty={empty ?? <Text style={[styles.nothing, { color: colors.textSecondary }]}>{nothingText}</Text>}
      maintainVisibleContentPosition={ANCHORED_TO_NOTHING}
    />
  );
}

/** What changes its place must not take the list along. */
const ANCHORED_TO_NOTHING = { disabled: true };

type Row<Item> =
  | { kind: 'section'; title: string; color: string; count: number }
  | ({ kind: 'item'; item: Item } & RowPlace);

function rowsOf<Item>({ title, color, items }: Section<Item>): Row<Item>[] {
  if (items.length === 0) return [];
  const rows = items.map((item, place) => ({
    kind: 'item' as const,
    item,
    isFirst: place === 0,
    isLast: place === items.length - 1,
  }));
  return [{ kind: 'section', title, color, count: items.length }, ...rows];
}

const keyOf = (row: Row<SimpleRecord>) =>
  row.kind === 'item' ? `item-${keyOfRecord(row.item)}` : `section-${row.title}`;

const styles = StyleSheet.create({
  header: { gap: SPACE.m },
  section: { marginTop: SPACE.xl, marginBottom: SPACE.s, fontSize: TEXT_SIZE.small, fontWeight: '600' },
  nothing: { marginTop: 48, fontSize: TEXT_SIZE.body, textAlign: 'center' },
});
