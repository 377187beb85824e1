import { router } from 'expo-router';
import { withReturnTo } from '@/components/ui/navigation';

/** Leads from the chat tab to a task, and back also where the task's page was loaded anew. */
export const openTask = (id: string): void =>
  router.push({ pathname: '/task/[id]', params: withReturnTo({ id }, '/(app)/(chat)/chat') });
