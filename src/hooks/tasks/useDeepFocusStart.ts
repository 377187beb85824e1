import { useRouter } from 'expo-router';
import { buildNewTask } from '@/domain/tasks/localTask';
import { useFocusStore } from '@/store/focus/focus';
import { useActionCardFocusStore } from '@/store/home/actionCards';
import { findHeldTask } from '@/sync/tasks/heldTasks';

/** Opens the deep focus on a task. A timer that runs, or rests, keeps the one that it has. */
export function useDeepFocusStart() {
  const router = useRouter();
  return ({ id, title }: { id: number; title: string }) => {
    const { timerState, actions } = useFocusStore.getState();
    if (timerState !== 'running' && timerState !== 'paused') {
      // Deep focus would go on with the card that was last taken into it.
      useActionCardFocusStore.getState().clearCurrentCard();
      const unknown = buildNewTask({ title }, { id, clientId: '', userId: '', now: '' });
      // The store tells of a refusal itself; the screen opens all the same.
      actions.selectTask(findHeldTask({ id }) ?? unknown).catch(() => undefined);
    }
    router.push('/deep-focus');
  };
}
