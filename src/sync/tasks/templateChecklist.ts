import type { ChecklistItemInput } from '@/domain/tasks/checklistRows';
import { normalizeTaskFromApi } from '@/domain/tasks/normalizeTask';
import type { Task } from '@/domain/tasks/task';
import { clock } from '@/platform/clock';
import { nextLocalId } from '@/platform/localId';
import {
  getRecurringTemplateSubtasks,
  saveRecurringTemplateSubtaskChecklist,
  type TemplateChecklistItem,
} from '@/services/tasks/recurrenceTemplateApi';
import { useSubtaskStore } from '@/store/subtasks';
import { requestQueue } from '@/sync/requestQueue';
import type { WriteHandler } from '@/sync/writeHandlers';

// The steps with which each task of a series begins. The service takes them as one whole list.

interface TemplateChecklist {
  templateId: number;
  rows: TemplateChecklistItem[];
  /** The steps that the editor knew. Any other came in meanwhile, and nobody has taken it out. */
  knownIds: number[];
}

/** Shows a template's steps as the editor left them, and brings them to the service. */
export function saveTemplateChecklist(template: Task, items: ChecklistItemInput[], knownIds: number[]): void {
  const held = stepsOf(template.id);
  const written = items.flatMap((item) => (item.title.trim() ? { ...item, title: item.title.trim() } : []));
  const steps = written.map((item, sortOrder) => toStep(template, item, sortOrder, held));
  const others = held.filter(({ id }) => !knownIds.includes(id));
  if (isSame([...steps, ...others], held)) return;
  useSubtaskStore.getState().setSubtasks(template.id, [...steps, ...others]);
  const rows = written.map(({ id = 0, title, description }) => ({
    ...(id > 0 && { id }),
    title,
    description: description || null,
  }));
  const checklist: TemplateChecklist = { templateId: template.id, rows, knownIds };
  // The newest list holds what an older one said.
  for (const { id, payload } of queuedFor(template.id)) {
    checklist.knownIds = [...new Set([...checklist.knownIds, ...payload.knownIds])];
    void requestQueue.remove(id);
  }
  void requestQueue.enqueue('template_checklist', checklist);
}

/** Brings a template's steps from the service, unless it has not been told of the newest ones yet. */
export async function loadTemplateChecklist(templateId: number): Promise<void> {
  const steps = await getRecurringTemplateSubtasks(templateId);
  if (queuedFor(templateId).length === 0) hold(templateId, steps);
}

export const templateChecklistWrite: WriteHandler<TemplateChecklist> = {
  async send({ templateId, rows, knownIds }) {
    const added = (await getRecurringTemplateSubtasks(templateId)).filter(({ id }) => !knownIds.includes(id));
    // A new row that is there already came with an attempt whose answer was lost.
    const complete = rows.map((row) => {
      const at = row.id ? -1 : added.findIndex(({ title }) => title === row.title);
      return at < 0 ? row : { ...row, id: added.splice(at, 1)[0]?.id };
    });
    const others = added.map(({ id, title, description }) => ({ id, title, description }));
    hold(templateId, await saveRecurringTemplateSubtaskChecklist(templateId, [...complete, ...others]));
  },
  alreadyDone: [404],
  isRepeatable: true,
};

const NONE: Task[] = [];
const stepsOf = (templateId: number) => useSubtaskStore.getState().subtasksByParentId[templateId] ?? NONE;

const hold = (templateId: number, steps: Task[]) =>
  useSubtaskStore.getState().setSubtasks(templateId, steps.map(normalizeTaskFromApi));

const queuedFor = (templateId: number) =>
  requestQueue
    .getSnapshot()
    .filter(({ type }) => type === 'template_checklist')
    .map(({ id, payload }) => ({ id, payload: payload as unknown as TemplateChecklist }))
    .filter(({ payload }) => payload.templateId === templateId);

function toStep(template: Task, item: ChecklistItemInput, sortOrder: number, held: readonly Task[]): Task {
  const { title } = item;
  const description = item.description || null;
  const known = held.find(({ id }) => id === item.id);
  if (known) return { ...known, title, description, sortOrder };
  const now = new Date(clock.now()).toISOString();
  return {
    id: nextLocalId(),
    userId: '',
    title,
    description,
    status: 'PENDING',
    priority: template.priority,
    projectId: null,
    parentId: template.id,
    sortOrder,
    startAt: null,
    dueAt: null,
    completedAt: null,
    createdAt: now,
    updatedAt: now,
  };
}

const isSame = (steps: readonly Task[], held: readonly Task[]) =>
  steps.length === held.length &&
  steps.every(
    ({ id, title, description }, place) =>
      id === held[place]?.id &&
      title === held[place]?.title &&
      (description ?? '') === (held[place]?.description ?? ''),
  );
