import { FlashList } from '@shopify/flash-list';
import { router, Stack, useFocusEffect } from 'expo-router';
import { useCallback, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ListLoading } from '@/components/shell/ListLoading';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ScreenMessage } from '@/components/shell/ScreenMessage';
import { Header } from '@/components/ui/header';
import { PullToRefresh, useKeyedList } from '@/components/ui/list';
import { useStepBack, withReturnTo } from '@/components/ui/navigation';
import { useScrollEnd } from '@/components/ui/screen';
import { SCREEN_EDGE, SPACE, useThemeContext } from '@/components/ui/theme';
import { onItsCalendar } from '@/domain/subscriptions/billTimeline';
import { BASE_CURRENCY, type CurrencyCode } from '@/domain/subscriptions/currencies';
import type { TrackedSubscription } from '@/domain/subscriptions/subscription';
import { calculateCostsByCurrency } from '@/domain/subscriptions/subscriptionCosts';
import { type TrackerListRow, trackerRows } from '@/domain/subscriptions/trackerRows';
import { useToday } from '@/hooks/calendar/useToday';
import { useRecordList } from '@/hooks/shell/useRecordList';
import { failureText } from '@/services/failureText';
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

/** The user's recurring bills: what they cost and what is charged next. Every day counts anew until then. */
export function SubscriptionsScreen() {
  return <Tracker key={useToday()} />;
}

function Tracker() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const scrollEnd = useScrollEnd();
  const { records, state, failure, refreshing, fetch, refresh } = useRecordList(subscriptions);
  const histories = useBillHistories((held) => held.histories);
  const bills = useMemo(
    () => records.map((bill) => onItsCalendar(bill, histories[bill.id])),
    [records, histories],
  );
  const [displayCurrency, setDisplayCurrency] = useState<CurrencyCode>(BASE_CURRENCY);
  const [isPickerOpen, setIsPickerOpen] = useState(false);
  const [isFolderOpen, setIsFolderOpen] = useState(false);
  useFocusEffect(
    useCallback(() => {
      void fetch();
      void loadHistories();
    }, [fetch]),
  );
  useStepBack(goBack);
  const rows = useMemo(() => trackerRows(bills, isFolderOpen), [bills, isFolderOpen]);
  const costs = useMemo(() => calculateCostsByCurrency(bills, displayCurrency), [bills, displayCurrency]);
  const list = useKeyedList(rows, keyOf);
  const toggleFolder = useCallback(() => setIsFolderOpen((isOpen) => !isOpen), []);
  return (
    <View style={[styles.page, { backgroundColor: colors.background }]}>
      <Stack.Screen options={{ title: t('subscription.title'), headerLeft: Back, headerRight: Add }} />
      {state === 'loading' ? (
        <ListLoading />
      ) : state === 'failed' ? (
        <ScreenMessage
          doodle="alert"
          title={t('errors.api.fetch_failed')}
          text={failureText(failure) || t('common.check_network')}
          action={t('common.retry')}
          onAction={() => void fetch()}
        />
      ) : bills.length === 0 ? (
        <EmptyState onAddSubscription={addBill} />
      ) : (
        <FlashList
          {...list}
          getItemType={({ kind }) => kind}
          refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={refresh} />}
          contentContainerStyle={[styles.content, { paddingBottom: scrollEnd }]}
          ListHeaderComponent={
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
          }
          ListFooterComponent={<ReportCard />}
          renderItem={({ item: row }) =>
            row.kind === 'item' ? (
              <SubscriptionItem
                item={row.item}
                onPress={openBill}
                isFirst={row.isFirst}
                isLast={row.isLast}
              />
            ) : (
              <PausedFolder items={row.items} expanded={isFolderOpen} onToggle={toggleFolder} />
            )
          }
        />
      )}
      <CurrencyPickerModal
        visible={isPickerOpen}
        displayCurrency={displayCurrency}
        totalMonthly={costs.totalMonthlyInBase}
        onSelect={(code) => {
          setDisplayCurrency(code);
          setIsPickerOpen(false);
        }}
        onClose={() => setIsPickerOpen(false)}
      />
    </View>
  );
}

function goBack() {
  if (router.canGoBack()) router.back();
  else router.replace('/(app)/(profile)/profile');
}

const addBill = () =>
  router.push({ pathname: '/subscription-form', params: withReturnTo({}, '/subscription-tracker') });
const openBill = ({ id }: TrackedSubscription) =>
  router.push({ pathname: '/subscription-detail', params: { id: `${id}` } });

const Back = () => <Header.BackButton onPress={goBack} />;
const Add = () => <Header.AddButton onPress={addBill} />;

const keyOf = ({ key }: TrackerListRow) => key;

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingHorizontal: SCREEN_EDGE, paddingTop: SPACE.s },
  head: { gap: SPACE.l, paddingBottom: SPACE.l },
});
