import { FlashList } from '@shopify/flash-list';
import { router, Stack, useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ListLoading } from '@/components/shell/ListLoading';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ScreenMessage } from '@/components/shell/ScreenMessage';
import { Header } from '@/components/ui/header';
import { PullToRefresh, useKeyedList } from '@/components/ui/list';
import { useScrollEnd } from '@/components/ui/screen';
import { SegmentedTabs } from '@/components/ui/tabs';
import { SCREEN_EDGE, SPACE, useThemeContext } from '@/components/ui/theme';
import { type Goal, isOpenGoal } from '@/domain/goals/goal';
import { useRecordList } from '@/hooks/shell/useRecordList';
import { failureText } from '@/services/failureText';
import { goals } from '@/sync/goals/goals';
import { GoalItem } from './GoalItem';

const TABS = {
  active: isOpenGoal,
  completed: (goal: Goal) => !isOpenGoal(goal),
  all: () => true,
};
type Tab = keyof typeof TABS;
const TAB_NAMES = Object.keys(TABS) as Tab[];

/** What the user wants to reach. */
export function GoalsScreen() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const scrollEnd = useScrollEnd();
  const [tab, setTab] = useState<Tab>('active');
  const { records, state, failure, refreshing, fetch, refresh } = useRecordList(goals);
  useFocusEffect(
    useCallback(() => {
      void fetch();
    }, [fetch]),
  );
  const shown = records.filter(TABS[tab]);
  const list = useKeyedList(shown, keyOf);
  return (
    <View style={[styles.page, { backgroundColor: colors.background }]}>
      <Stack.Screen options={{ title: t('goals.title'), headerRight: AddGoal }} />
      <SegmentedTabs
        value={tab}
        options={TAB_NAMES}
        labels={{
          active: t('goals.tab_active'),
          completed: t('goals.tab_completed'),
          all: t('goals.tab_all'),
        }}
        onChange={setTab}
        style={styles.tabs}
      />
      {state === 'loading' ? (
        <ListLoading />
      ) : state === 'failed' ? (
        <ScreenMessage
          doodle="alert"
          title={t('errors.goals_load_failed')}
          text={failureText(failure) || t('common.check_network')}
          action={t('common.retry')}
          onAction={() => void fetch()}
        />
      ) : (
        <FlashList
          {...list}
          refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={refresh} />}
          contentContainerStyle={[styles.content, { paddingBottom: scrollEnd }]}
          ListEmptyComponent={
            <ScreenMessage doodle="target" title={t('goals.empty_title')} text={t('goals.empty_subtitle')} />
          }
          renderItem={({ item, index }) => (
            <GoalItem
              goal={item}
              isFirst={index === 0}
              isLast={index === shown.length - 1}
              onPress={openGoal}
            />
          )}
        />
      )}
    </View>
  );
}

const AddGoal = () => <Header.AddButton onPress={() => router.push('/goal-form')} />;

const openGoal = ({ id }: Goal) => router.push(`/goal/${id}`);
const keyOf = ({ clientId, id }: Goal) => clientId ?? String(id);

const styles = StyleSheet.create({
  page: { flex: 1 },
  tabs: { marginHorizontal: SCREEN_EDGE, marginVertical: SPACE.s },
  content: { paddingHorizontal: SCREEN_EDGE, paddingTop: SPACE.s },
});
