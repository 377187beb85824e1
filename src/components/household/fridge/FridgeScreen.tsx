import { router } from 'expo-router';
import { type Dispatch, type SetStateAction, useCallback, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ScreenMessage } from '@/components/shell/ScreenMessage';
import { ConfirmDialog } from '@/components/ui/dialogs';
import { HeaderParts } from '@/components/ui/header';
import { useInk, useThemeContext } from '@/components/ui/theme';
import { FRIDGE_CATEGORIES } from '@/domain/household/fridgeCategories';
import { getDaysRemaining } from '@/domain/household/fridgeExpiry';
import { type FridgeFilter, fridgeStock } from '@/domain/household/fridgeStock';
import { useFridgeActions } from '@/hooks/household/useFridgeActions';
import { useFridgeRefresh } from '@/hooks/household/useFridgeRefresh';
import { useStockTime } from '@/hooks/household/useStockTime';
import { useRecordList } from '@/hooks/shell/useRecordList';
import { fridge } from '@/sync/household/fridge';
import { StockList } from '../StockList';
import { StockOverview, stockCounter } from '../StockOverview';
import { StockPills } from '../StockPills';
import { FridgeButtons } from './FridgeButtons';
import { FridgeItemCard } from './FridgeItemCard';
import { FridgeStatsView } from './FridgeStatsView';

/** The food at home, what should be eaten first above all, and what was eaten this year. */
export function FridgeScreen() {
  const { colors } = useThemeContext();
  const [isInventory, setIsInventory] = useState(true);
  const [filter, setFilter] = useState<FridgeFilter>({ category: null, urgency: null });
  return (
    <View style={[styles.page, { backgroundColor: colors.background }]}>
      <HeaderParts
        right={<FridgeButtons isInventory={isInventory} onChangeView={() => setIsInventory(!isInventory)} />}
      />
      {isInventory ? <Inventory filter={filter} setFilter={setFilter} /> : <FridgeStatsView />}
    </View>
  );
}

interface InventoryProps {
  filter: FridgeFilter;
  setFilter: Dispatch<SetStateAction<FridgeFilter>>;
}

function Inventory({ filter, setFilter }: InventoryProps) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const ink = useInk();
  const { records, ...load } = useRecordList(fridge);
  const refresh = useFridgeRefresh(load.refresh);
  const now = useStockTime(records);
  const stock = useMemo(() => fridgeStock(records, filter, now), [records, filter, now]);
  const { consume, edit, askToDelete, deletion } = useFridgeActions();
  const { error, warning } = colors.status;

  const sections = useMemo(
    () => [
      {
        key: 'attention',
        title: t('fridge.section.needs_attention'),
        color: ink(stock.expired > 0 ? error : warning),
        items: stock.attention,
      },
      { key: 'fresh', title: t('fridge.section.fresh'), color: colors.textSecondary, items: stock.fresh },
    ],
    [stock, t, ink, error, warning, colors.textSecondary],
  );
  const counter = (urgency: FridgeFilter['urgency'], label: string, value: number, color?: string) =>
    stockCounter({ label, value, color }, urgency, filter.urgency, (chosen) =>
      setFilter({ ...filter, urgency: chosen }),
    );
  const pill = (category: string | null, label: string, count: number) => ({
    key: category ?? '',
    value: category,
    label,
    count,
    isChosen: filter.category === category,
  });
  const choose = useCallback(
    (category: string | null) =>
      setFilter((held) => ({ ...held, category: held.category === category ? null : category })),
    [setFilter],
  );
  const isEmpty = records.length === 0;
  return (
    <>
      <StockList
        load={{ ...load, refresh }}
        sections={sections}
        loadingText={t('fridge.loading')}
        failedText="fridge.errors.load_failed"
        nothingText={t('fridge.no_items_in_category')}
        empty={
          isEmpty ? (
            <ScreenMessage
              doodle="fridge"
              title={t('fridge.empty_fridge_title')}
              text={t('fridge.empty_fridge_subtitle')}
              action={t('fridge.add_first_item')}
              onAction={addItem}
            />
          ) : null
        }
        header={
          isEmpty ? (
            <View />
          ) : (
            <>
              <StockOverview
                counters={[
                  counter(null, t('fridge.overview.total'), records.length),
                  counter('expiring', t('fridge.overview.expiring_soon'), stock.expiring, ink(warning)),
                  counter('expired', t('fridge.overview.expired'), stock.expired, ink(error)),
                ]}
              />
              <StockPills
                onPress={choose}
                pills={[
                  pill(null, t('common.all'), records.length),
                  ...FRIDGE_CATEGORIES.flatMap(({ key }) => {
                    const count = stock.categoryCounts.get(key);
                    return count ? pill(key, t(`fridge.categories.${key}`), count) : [];
                  }),
                ]}
              />
            </>
          )
        }
        renderItem={(item, { isFirst, isLast }) => (
          <FridgeItemCard
            item={item}
            days={getDaysRemaining(item.expiryDate, now)}
            isFirst={isFirst}
            isLast={isLast}
            onConsume={consume}
            onEdit={edit}
            onDelete={askToDelete}
          />
        )}
      />
      <ConfirmDialog
        visible={deletion.item !== null}
        type="danger"
        title={t('fridge.form.delete_confirm_title')}
        message={t('fridge.form.delete_confirm_message', { name: deletion.name })}
        confirmText={t('common.delete')}
        cancelText={t('common.cancel')}
        onConfirm={deletion.confirm}
        onCancel={deletion.cancel}
      />
    </>
  );
}

const addItem = () => router.push('/fridge-form');

const styles = StyleSheet.create({
  page: { flex: 1 },
});
