import { type ComponentProps, type ReactElement, useMemo } from 'react';
import type { RowPlace } from '@/components/ui/list/GroupedRow';
import { RecordListScreen } from './RecordListScreen';

interface Items {
  /** By which its heading is known again. */
  key: string;
  items: readonly object[];
}

type ItemOf<Section extends Items> = Section['items'][number];

interface Props<Section extends Items>
  extends Omit<
    ComponentProps<typeof RecordListScreen>,
    'items' | 'keyOf' | 'getItemType' | 'renderItem' | 'maintainVisibleContentPosition'
  > {
  sections: readonly Section[];
  renderHeading: (section: Section, isFirst: boolean) => ReactElement;
  /** Its place is that in its section. */
  renderItem: (item: ItemOf<Section>, place: RowPlace) => ReactElement;
  keyOf: (item: ItemOf<Section>) => string;
}

/** A `RecordListScreen` whose records stand under headings. */
export function SectionedListScreen<Section extends Items>(props: Props<Section>) {
  const { sections, renderHeading, renderItem, keyOf, ...listed } = props;
  const rows = useMemo(() => sections.flatMap(rowsOf<Section>), [sections]);
  return (
    <RecordListScreen
      {...listed}
      items={rows}
      keyOf={(row) => (row.kind === 'item' ? `item-${keyOf(row.item)}` : `heading-${row.section.key}`)}
      getItemType={({ kind }) => kind}
      maintainVisibleContentPosition={ANCHORED_TO_NOTHING}
      renderItem={(row, { isFirst }) =>
        row.kind === 'item' ? renderItem(row.item, row) : renderHeading(row.section, isFirst)
      }
    />
  );
}

/** What comes to stand in another section must not take the list along. */
const ANCHORED_TO_NOTHING = { disabled: true };

type Row<Section extends Items> =
  { kind: 'heading'; section: Section } | ({ kind: 'item'; item: ItemOf<Section> } & RowPlace);

/** A row stays the same as long as its item and its place do: the list then leaves it as it is. */
const rowsOfItems = new WeakMap<object, RowPlace & { kind: 'item'; item: object }>();

function rowOf<Item extends object>(item: Item, isFirst: boolean, isLast: boolean) {
  const held = rowsOfItems.get(item);
  if (held?.isFirst === isFirst && held.isLast === isLast)
    return held as RowPlace & { kind: 'item'; item: Item };
  const row = { kind: 'item' as const, item, isFirst, isLast };
  rowsOfItems.set(item, row);
  return row;
}

function rowsOf<Section extends Items>(section: Section): Row<Section>[] {
  const { items } = section;
  return [
    { kind: 'heading', section },
    ...items.map((item, place) => rowOf<ItemOf<Section>>(item, place === 0, place === items.length - 1)),
  ];
}
