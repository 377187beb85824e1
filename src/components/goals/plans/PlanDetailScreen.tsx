import { Stack, useRouter } from 'expo-router';
import { useState } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { OneRecordScreen } from '@/components/shell/OneRecordScreen';
import { CustomDialog } from '@/components/ui/dialogs';
import { DropdownMenu, Header } from '@/components/ui/header';
import { navigationFallbacks, replaceBackByPolicy } from '@/components/ui/navigation';
import { SegmentedTabs, SwipeTabPager } from '@/components/ui/tabs';
import { useToast } from '@/components/ui/toast';
import { usePlanWithTasks } from '@/hooks/goals/usePlanWithTasks';
import { useOneRecord } from '@/hooks/shell/useOneRecord';
import { useWhileInFront } from '@/hooks/shell/useWhileInFront';
import { plans, removePlan } from '@/sync/goals/plans';
import { PlanSummary } from './PlanSummary';
import { PlanTasks } from './PlanTasks';
import { PlanText } from './PlanText';

interface Props {
  id?: string;
  /** Where it was opened. */
  returnTo?: string;
}

const TABS = ['plan', 'execution'] as const;

/** A plan that was made in a chat, and what has become of it. */
export function PlanDetailScreen({ id, returnTo }: Props) {
  const { t } = useLocalization();
  const { showError } = useToast();
  const router = useRouter();
  const whileInFront = useWhileInFront();
  const { record, ...load } = useOneRecord(plans, Number(id) || 0);
  const plan = usePlanWithTasks(record);
  const [index, setIndex] = useState(0);
  const [isAsking, setIsAsking] = useState(false);
  const leave = () => replaceBackByPolicy(router, returnTo, navigationFallbacks.planDetail);

  const remove = async () => {
    setIsAsking(false);
    if (!plan) return;
    try {
      await removePlan(plan.id);
      whileInFront(leave);
    } catch {
      showError(t('plans.delete_failed'));
    }
  };
  return (
    <>
      <Stack.Screen
        options={{
          title: plan?.title ?? t('plans.tab.plan'),
          headerLeft: () => <Header.BackButton onPress={leave} />,
          headerRight: () =>
            plan ? (
              <DropdownMenu
                accessibilityLabel={t('controls.more')}
                items={[
                  {
                    id: 'delete',
                    title: t('plans.delete_title'),
                    icon: 'trash',
                    color: '#FF3B30',
                    onPress: () => setIsAsking(true),
                  },
                ]}
              />
            ) : null,
        }}
      />
      <OneRecordScreen load={load} failedText="errors.plan_load_failed" onRefresh={load.refresh}>
        {() =>
          plan ? (
            <>
              <PlanSummary plan={plan} />
              <SegmentedTabs
                value={TABS[index] ?? 'plan'}
                options={TABS}
                labels={{ plan: t('plans.tab.plan'), execution: t('plans.tab.execution') }}
                onChange={(tab) => setIndex(TABS.indexOf(tab))}
              />
              <SwipeTabPager
                index={index}
                onIndexChange={setIndex}
                pages={[<PlanText key="plan" plan={plan} />, <PlanTasks key="tasks" plan={plan} />]}
              />
            </>
          ) : null
        }
      </OneRecordScreen>
      <CustomDialog
        visible={isAsking}
        onClose={() => setIsAsking(false)}
        title={t('plans.delete_title')}
        message={t('plans.delete_confirm')}
        icon="trash"
        primaryButton={{ text: t('common.delete'), onPress: () => void remove() }}
        secondaryButton={{ text: t('common.cancel'), onPress: () => setIsAsking(false) }}
      />
    </>
  );
}
