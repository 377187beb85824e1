import { router } from 'expo-router';
import { useState } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { RecordListScreen } from '@/components/shell/RecordListScreen';
import { ScreenMessage } from '@/components/shell/ScreenMessage';
import { SegmentedTabs } from '@/components/ui/tabs';
import { SCREEN_EDGE, SPACE } from '@/components/ui/theme';
import { type Goal, isOpenGoal } from '@/domain/goals/goal';
import { keyOfRecord } from '@/domain/records/recordWrites';
import { useRecordList } from '@/hooks/shell/useRecordList';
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
  const [tab, setTab] = useState<Tab>('active');
  const { records, ...load } = useRecordList(goals);
  return (
    <RecordListScreen
      items={records.filter(TABS[tab])}
      keyOf={keyOfRecord}
      load={load}
      failedText="errors.goals_load_failed"
      empty={
        <ScreenMessage doodle="target" title={t('goals.empty_title')} text={t('goals.empty_subtitle')} />
      }
      renderItem={(goal, place) => <GoalItem goal={goal} {...place} onPress={openGoal} />}
    >
      <SegmentedTabs
        value={tab}
        options={TAB_NAMES}
        labels={{
          active: t('goals.tab_active'),
          completed: t('goals.tab_completed'),
          all: t('goals.tab_all'),
        }}
        onChange={setTab}
        style={{ marginHorizontal: SCREEN_EDGE, marginVertical: SPACE.s }}
      />
    </RecordListScreen>
  );
}

const openGoal = ({ id }: Goal) => router.push(`/goal/${id}`);
