/*
 * Puts the bill tracker together: it loads the records, adjusts them with their histories and
 * derives the list rows and the totals from the result. The summary, the rail and the rows all
 * draw on that one adjusted array, so they speak of the same bills. The state held here is the
 * display currency and whether the picker and the folder are open; the children report presses
 * through callbacks.
 */
import { router } from 'expo-router';
import { useCallback, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RecordListScreen } from '@/components/shell/RecordListScreen';
import { useStepBack } from '@/components/ui/navigation';
import { SPACE } from '@/components/ui/theme';
import { onItsCalendar } from '@/domain/subscriptions/billTimeline';
import { BASE_CURRENCY, type CurrencyCode } from '@/domain/subscriptions/currencies';
import type { TrackedSubscription } from '@/domain/subscriptions/subscription';
import { calculateCostsByCurrency } from '@/domain/subscriptions/subscriptionCosts';
import { type TrackerListRow, trackerRows } from '@/domain/subscriptions/trackerRows';
import { useToday } from '@/hooks/calendar/useToday';
import { useEachVisit } from '@/hooks/shell/useEachVisit';
import { useRecordList } from '@/hooks/shell/useRecordList';
import { loadHistories, useBillHistories } from '@/sync/subscriptions/billHistories';
import { subscriptions } from '@/sync/subscriptions/subscriptions';
import { CurrencyPickerModal } from '../form/CurrencyPickerModal';
import { AiAddTipCard } from './AiAddTipCard';
import { EmptyState } from './EmptyState';
import { PausedFolder } from './PausedFolder';
import { RenewalRail } from './RenewalRail';
import { ReportCard } from './ReportCard';
import { SpendHero } from './SpendHero';
import { SubscriptionItem } from './SubscriptionItem';
import { addBill, goBack } from './trackerHeader';

/** The user's recurring bills: what they cost and what is charged next. Every day counts anew until then. */
export function SubscriptionsScreen() {
  // A new key makes React discard Tracker and mount it afresh, so everything counted from today is
  // calculated again. Its local state starts over too: the folder closes and the currency returns
  // to the base one.
  return <Tracker key={useToday()} />;
}

function Tracker() {
  // The records are used here, and whatever else the hook returns goes unchanged to
  // RecordListScreen as load.
  const { records, ...load } = useRecordList(subscriptions);
  useEachVisit(loadHistories);
  const histories = useBillHistories((held) => held.histories);
  // A bill without an entry in histories is passed on with undefined as its history. The result is
  // memoized because the rows, the costs and the rail's markers all depend on the identity of this
  // array.
  const bills = useMemo(
    () => records.map((bill) => onItsCalendar(bill, histories[bill.id])),
    [records, histories],
  );
  // Lives only in this component, so the choice isn't kept beyond the mount.
  const [displayCurrency, setDisplayCurrency] = useState<CurrencyCode>(BASE_CURRENCY);
  const [isPickerOpen, setIsPickerOpen] = useState(false);
  const [isFolderOpen, setIsFolderOpen] = useState(false);
  useStepBack(goBack);
  // Opening or closing the folder builds the rows anew, since the bills inside it are shown or
  // left out as rows of the list.
  const rows = useMemo(() => trackerRows(bills, isFolderOpen), [bills, isFolderOpen]);
  // Doesn't depend on the folder, so toggling it leaves the totals as they are.
  const costs = useMemo(() => calculateCostsByCurrency(bills, displayCurrency), [bills, displayCurrency]);
  // The functional update needs no dependencies, so the callback stays the same and PausedFolder's
  // memo can hold.
  const toggleFolder = useCallback(() => setIsFolderOpen((isOpen) => !isOpen), []);
  // Header and footer appear only with at least one bill; with none, the empty element given to
  // the list screen offers to add the first.
  const hasBills = bills.length > 0;
  return (
    <RecordListScreen
      items={rows}
      keyOf={keyOf}
      load={load}
      getItemType={({ kind }) => kind}
      ListHeaderComponent={
        hasBills ? (
          <View style={styles.head}>
            <AiAddTipCard />
            <SpendHero
              costs={costs}
              onOpenCurrencyPicker={() => setIsPickerOpen(true)}
              onOpenStats={() =>
                router.push({ pathname: '/subscription-stats', params: { currency: displayCurrency } })
              }
            />
            <RenewalRail subscriptions={bills} displayCurrency={displayCurrency} onPressItem={openBill} />
          </View>
        ) : null
      }
      ListFooterComponent={hasBills ? <ReportCard /> : null}
      empty={<EmptyState onAddSubscription={addBill} />}
      renderItem={(row) =>
        row.kind === 'item' ? (
          <SubscriptionItem item={row.item} onPress={openBill} isFirst={row.isFirst} isLast={row.isLast} />
        ) : (
          <PausedFolder items={row.items} expanded={isFolderOpen} onToggle={toggleFolder} />
        )
      }
    >
      <CurrencyPickerModal
        visible={isPickerOpen}
        displayCurrency={displayCurrency}
        totalMonthly={costs.totalMonthlyInBase}
        onSelect={(code) => {
          // The new currency recalculates the costs and the rail's markers, and it also goes along
          // as a parameter when the statistics are opened.
          setDisplayCurrency(code);
          setIsPickerOpen(false);
        }}
        onClose={() => setIsPickerOpen(false)}
      />
    </RecordListScreen>
  );
}

/**
 * Defined outside the component so that the memoized rows and the rail get the same function in
 * every render. The id is turned into a string for the route's parameters.
 */
const openBill = ({ id }: TrackedSubscription) =>
  router.push({ pathname: '/subscription-detail', params: { id: `${id}` } });

/**
 * The keys are made along with the rows, so folder rows and bill rows are identified in the same
 * way.
 */
const keyOf = ({ key }: TrackerListRow) => key;

const styles = StyleSheet.create({
  head: { gap: SPACE.l, paddingBottom: SPACE.l },
});
