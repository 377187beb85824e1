import type { RoutineAnchorInput } from '@/domain/home/routine';
import { createAnchor, createTemplate, getTemplates } from '@/services/home/routine';
import { useRoutineStore } from '@/store/home/routine';
import { sendOnce } from '@/sync/sendOnce';
import { usersWork } from '@/sync/usersWork';

const ALL_DAYS = [1, 2, 3, 4, 5, 6, 7];

export async function loadRoutine(): Promise<void> {
  const isStillThere = usersWork();
  const templates = await getTemplates();
  if (isStillThere()) useRoutineStore.setState({ templates });
}

/** Makes the user's routine, unless they have one that this device didn't know of. */
export async function beginRoutine(name: string): Promise<void> {
  await loadRoutine();
  if (useRoutineStore.getState().templates?.length !== 0) return;
  const input = { name, isDefault: true, activeDays: ALL_DAYS };
  await sendOnce('routine', input, (options) => createTemplate(input, options));
  await loadRoutine();
}

export const addAnchor = (templateId: number, input: RoutineAnchorInput) =>
  sendOnce('routine-anchor', { ...input, templateId }, (options) => createAnchor(templateId, input, options));
