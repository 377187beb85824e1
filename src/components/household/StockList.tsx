import { type ComponentProps, type ReactElement, useMemo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { SectionedListScreen } from '@/components/shell/SectionedListScreen';
import type { RowPlace } from '@/components/ui/list/GroupedRow';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { keyOfRecord, type SimpleRecord } from '@/domain/records/recordWrites';

interface Section<Item> {
  key: string;
  title: string;
  color: string;
  items: Item[];
}

type Listed = ComponentProps<typeof SectionedListScreen>;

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
  const { header, sections, empty, nothingText, ...listed } = props;
  const { colors } = useThemeContext();
  const filled = useMemo(() => sections.filter(({ items }) => items.length > 0), [sections]);
  return (
    <SectionedListScreen
      {...listed}
      sections={filled}
      keyOf={keyOfRecord}
      renderHeading={({ title, color, items }) => (
        <Text role="heading" style={[styles.section, { color }]}>
          {`${title} · ${items.length}`}
        </Text>
      )}
      ListHeaderComponent={<View style={styles.header}>{header}</View>}
      empty={empty ?? <Text style={[styles.nothing, { color: colors.textSecondary }]}>{nothingText}</Text>}
    />
  );
}

const styles = StyleSheet.create({
  header: { gap: SPACE.m },
  section: { marginTop: SPACE.xl, marginBottom: SPACE.s, fontSize: TEXT_SIZE.small, fontWeight: '600' },
  nothing: { marginTop: 48, fontSize: TEXT_SIZE.body, textAlign: 'center' },
});
