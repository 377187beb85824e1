/*
 * Lists the supplies in two sections, those that need attention before the well stocked ones,
 * under counters and category tabs that narrow the list down. Records come from the local stores,
 * while loadCabinet is run through useListLoad and again on each return to the screen. The chosen
 * category and urgency are the state kept here; cabinetStock combines them with the items and the
 * current time into the sections and counts. Adding and editing open other screens, and consuming
 * is left to its hook.
 */
import { router } from 'expo-router';
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ScreenMessage } from '@/components/shell/ScreenMessage';
import { Header, HeaderParts } from '@/components/ui/header';
import { useInk, useThemeContext } from '@/components/ui/theme';
import { getCabinetCountdown } from '@/domain/household/cabinetCountdown';
import type { CabinetItem } from '@/domain/household/cabinetItem';
import { type CabinetFilter, cabinetStock, namesCategory } from '@/domain/household/cabinetStock';
import { useCabinetConsume } from '@/hooks/household/useCabinetConsume';
import { useStockTime } from '@/hooks/household/useStockTime';
import { useEachReturn } from '@/hooks/shell/useEachReturn';
import { useListLoad } from '@/hooks/shell/useListLoad';
import { cabinetCategories, cabinetItems, loadCabinet } from '@/sync/household/cabinet';
import { StockList } from '../StockList';
import { StockOverview, stockCounter } from '../StockOverview';
import { CabinetItemCard } from './CabinetItemCard';
import { CategoryTabs } from './CategoryTabs';

/** The household's supplies, those that run out or expire first above all. */
export function CabinetScreen() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const ink = useInk();
  const items = cabinetItems.useRecords();
  const categories = cabinetCategories.useRecords();
  // The store must be ready, and then either be marked as known or hold at least one item. A ready
  // but empty store that is not marked does not count, so an empty cabinet is not taken for a fact
  // too early.
  const isKnown = cabinetItems.useStore((state) => state.isReady && (state.isKnown || items.length > 0));
  const load = useListLoad(loadCabinet, isKnown);
  useEachReturn(load.fetch);
  // The countdowns and the sorting below share this one time, so a row and its section cannot
  // disagree about the day.
  const now = useStockTime(items);
  const consume = useCabinetConsume();
  // Null for no category. The id is looked up again on each drawing, and what follows uses the
  // found category instead of this number.
  const [chosenId, setChosenId] = useState<number | null>(null);
  // Null for no narrowing; set by pressing the counters.
  const [urgency, setUrgency] = useState<CabinetFilter['urgency']>(null);
  // A category that is gone narrows nothing down.
  const chosen = categories.find((category) => namesCategory(chosenId, category));
  // Worked out again only when the items, a filter or the time change. The time has to be among
  // these, since a supply can become urgent without being edited.
  const stock = useMemo(
    () => cabinetStock(items, { category: chosen, urgency }, now),
    [items, chosen, urgency, now],
  );

  const { error, warning } = colors.status;
  // The first title takes the error colour as soon as one supply is critical, else the warning
  // colour. The translations and colours are listed as dependencies so that a change of language
  // or theme reaches the titles.
  const sections = useMemo(
    () => [
      {
        key: 'attention',
        title: t('cabinet.section.needs_attention'),
        color: ink(stock.critical > 0 ? error : warning),
        items: stock.attention,
      },
      {
        key: 'fresh',
        title: t('cabinet.section.well_stocked'),
        color: colors.textSecondary,
        items: stock.fresh,
      },
    ],
    [stock, t, ink, error, warning, colors.textSecondary],
  );
  // Ties a counter to the urgency it stands for. All of them share the same state, so at most one
  // urgency applies at a time; the total goes with null.
  const counter = (value: number, label: string, only: CabinetFilter['urgency'], color?: string) =>
    stockCounter({ label, value, color }, only, urgency, setUrgency);
  // Tells an empty cabinet from a filter that matches nothing: at 0 the message with its add
  // button is given, otherwise nothingText is left to do. The counters need at least one supply,
  // but the tabs also appear when there are just categories, so these can still be reached.
  const { total } = stock;
  // Starts the new supply in the category being looked at: with category 5 chosen, the route ends
  // in ?categoryId=5.
  const addItem = () =>
    router.push(chosen ? `/cabinet-item-form?categoryId=${chosen.id}` : '/cabinet-item-form');
  return (
    <View style={[styles.page, { backgroundColor: colors.background }]}>
      <HeaderParts right={<Header.AddButton onPress={addItem} />} />
      <StockList
        load={load}
        sections={sections}
        loadingText={t('cabinet.loading')}
        failedText="cabinet.load_error_title"
        nothingText={t('cabinet.no_items_filtered')}
        empty={
          total === 0 ? (
            <ScreenMessage
              doodle="box"
              title={t('cabinet.empty_cabinet_title')}
              text={t('cabinet.empty_cabinet_subtitle')}
              action={t('cabinet.add_first_item')}
              onAction={addItem}
            />
          ) : null
        }
        header={
          <>
            {total > 0 ? (
              <StockOverview
                counters={[
                  counter(total, t('cabinet.overview.total'), null),
                  counter(stock.low, t('cabinet.overview.running_low'), 'low', ink(warning)),
                  counter(stock.critical, t('cabinet.overview.needs_attention'), 'critical', ink(error)),
                ]}
              />
            ) : null}
            {total > 0 || categories.length > 0 ? (
              <CategoryTabs
                categories={categories}
                selectedCategoryId={chosen?.id ?? null}
                countOf={stock.countIn}
                totalCount={total}
                onSelectCategory={setChosenId}
                onAddCategory={() => router.push('/cabinet-category-form')}
                onEditCategory={(id) => router.push(`/cabinet-category-form?id=${id}`)}
              />
            ) : null}
          </>
        }
        renderItem={(item, { isFirst, isLast }) => {
          // Handed on as two plain values, because a countdown object made anew on each drawing
          // would defeat the card's memo. Without a countdown the kind is null, and the 0 days are
          // just a filler that the card does not show.
          const countdown = getCabinetCountdown(item, now);
          return (
            <CabinetItemCard
              item={item}
              type={categories.find((category) => namesCategory(item.categoryId, category))?.type}
              ends={countdown?.kind ?? null}
              days={countdown?.days ?? 0}
              isFirst={isFirst}
              isLast={isLast}
              onPress={editItem}
              onConsume={consume}
            />
          );
        }}
      />
    </View>
  );
}

/**
 * Needs nothing from the component, so it stands outside and is the same function for each
 * drawing, which the memoized cards rely on.
 */
const editItem = ({ id }: CabinetItem) => router.push(`/cabinet-item-form?id=${id}`);

const styles = StyleSheet.create({ page: { flex: 1 } });
