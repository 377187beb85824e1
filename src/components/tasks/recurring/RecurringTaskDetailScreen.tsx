import { Stack, useRouter } from 'expo-router';
import { ListLoading } from '@/components/shell/ListLoading';
import { LoadFailed } from '@/components/shell/LoadFailed';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ScreenMessage } from '@/components/shell/ScreenMessage';
import { BackButton } from '@/components/ui/header';
import { navigationFallbacks, replaceBackByPolicy } from '@/components/ui/navigation';
import { useRecurringTemplate } from '@/hooks/tasks/useRecurringTemplate';
import { RecurringTaskDetailView } from './RecurringTaskDetailView';

interface Props {
  id?: string;
  returnTo?: string | string[];
}

/** A series: what it is, when it comes next, its steps and what was done of it. */
export function RecurringTaskDetailScreen({ id, returnTo }: Props) {
  const { t } = useLocalization();
  const router = useRouter();
  const number = Number.parseInt(id ?? '', 10);
  const template = useRecurringTemplate(Number.isNaN(number) ? null : number);
  const { task, state } = template;
  const back = () => replaceBackByPolicy(router, returnTo, navigationFallbacks.recurringTaskDetail);
  return (
    <>
      <Stack.Screen options={{ headerLeft: () => <BackButton onPress={back} /> }} />
      {task ? (
        <RecurringTaskDetailView {...template} task={task} />
      ) : state === 'loading' ? (
        <ListLoading />
      ) : state === 'failed' ? (
        <LoadFailed title={t('recurring.detail.load_failed_title')} onRetry={template.reload} />
      ) : (
        <ScreenMessage
          doodle="alert"
          text={t('recurring.detail.not_found')}
          action={t('tasks.detail.back')}
          onAction={back}
        />
      )}
    </>
  );
}
