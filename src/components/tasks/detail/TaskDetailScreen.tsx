import { type Href, Stack, useRouter } from 'expo-router';
import { useEffect } from 'react';
import { ListLoading } from '@/components/shell/ListLoading';
import { LoadFailed } from '@/components/shell/LoadFailed';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ScreenMessage } from '@/components/shell/ScreenMessage';
import { BackButton } from '@/components/ui/header';
import { navigationFallbacks, replaceBackByPolicy } from '@/components/ui/navigation';
import type { Task } from '@/domain/tasks/task';
import { useTaskDetail } from '@/hooks/tasks/useTaskDetail';
import { TaskDetailView } from './TaskDetailView';

interface Props {
  id?: string;
  returnTo?: string | string[];
}

/** The page of one task. */
export function TaskDetailScreen({ id, returnTo }: Props) {
  const { t } = useLocalization();
  const router = useRouter();
  const number = Number.parseInt(id ?? '', 10);
  const { task, state, reload } = useTaskDetail(Number.isNaN(number) ? null : number);
  const back = () => replaceBackByPolicy(router, returnTo, navigationFallbacks.taskDetail);

  const elsewhere = task && shownElsewhere(task);
  useEffect(() => {
    if (elsewhere) router.replace(elsewhere);
  }, [elsewhere, router]);

  return (
    <>
      <Stack.Screen options={{ headerLeft: () => <BackButton onPress={back} /> }} />
      {task && !elsewhere ? (
        <TaskDetailView task={task} reload={reload} />
      ) : state === 'loading' || elsewhere ? (
        <ListLoading text={t('tasks.detail.loading')} />
      ) : state === 'failed' ? (
        <LoadFailed title={t('tasks.detail.load_error')} onRetry={reload} />
      ) : (
        <ScreenMessage
          doodle="alert"
          text={t('tasks.detail.task_not_found')}
          action={t('tasks.detail.back')}
          onAction={back}
        />
      )}
    </>
  );
}

/** A series has a page of its own: here a tick would end it. A step stands on the page of its task. */
function shownElsewhere({ id, isRecurrenceTemplate, parentId }: Task): Href | null {
  if (isRecurrenceTemplate) return `/recurring-task/${id}`;
  return parentId ? `/task/${parentId}` : null;
}
