import type { Task, TaskMutationInput } from '@/domain/tasks/task';
import { makeTask } from '@/domain/tasks/taskFixture';

/** The service's tasks, as far as calendars notice them: series have a template and one open date. */
export class TaskService {
  readonly tasks = new Map<number, Task>();
  /** The ids of deleted tasks by their user and `clientId`. */
  private readonly deleted = new Map<string, number>();
  /** Of each field the newest change counts. */
  private readonly fieldTimes = new Map<string, string>();
  private lastId = 0;

  constructor(private readonly time: () => string) {}

  of = (userId: string): Task[] => [...this.tasks.values()].filter((task) => task.userId === userId);

  /** Those that people see as one: a series stands there by its template. */
  shownTo = (userId: string): Task[] => this.of(userId).filter((task) => !task.recurrenceMasterId);

  /** The same creation may come twice, and answers with a series' date. */
  create(fields: Partial<Task> | TaskMutationInput, userId: string): Task {
    const { clientId } = fields;
    const known = clientId && this.of(userId).find((task) => task.clientId === clientId);
    const gone = clientId && this.deleted.get(userId + clientId);
    if (known) return known;
    if (gone) return makeTask({ id: gone, userId });
    const task = this.put({ ...(fields as Partial<Task>), userId });
    return task.rruleString ? this.startSeries(task) : task;
  }

  change(id: number, wanted: TaskMutationInput, since = this.time()): void {
    const task = this.tasks.get(id);
    if (!task) return;
    const isOlder = (field: string) => (this.fieldTimes.get(`${id} ${field}`) ?? '') > since;
    const changes = Object.fromEntries(Object.entries(wanted).filter(([field]) => !isOlder(field)));
    const changed = this.put({ ...task, ...(changes as Partial<Task>) });
    for (const field of Object.keys(changes)) this.fieldTimes.set(`${id} ${field}`, changed.updatedAt);
    if (changed.rruleString && !task.rruleString) this.startSeries(changed);
  }

  /** "No repeat": the open date stays as an ordinary task. */
  endSeries(template: Task, changes: TaskMutationInput): void {
    const date = this.dateOf(template);
    this.put({ ...template, status: 'COMPLETED' });
    if (!date) return;
    const { startAt, dueAt, title, description } = { ...template, ...(changes as Partial<Task>) };
    const plain = { rruleString: null, recurrenceMasterId: null };
    this.put({ ...date, ...plain, startAt, dueAt, title, description });
  }

  delete(id: number): void {
    const task = this.tasks.get(id);
    const date = task && this.dateOf(task);
    for (const gone of [task, date]) {
      if (!gone) continue;
      this.tasks.delete(gone.id);
      if (gone.clientId) this.deleted.set(gone.userId + gone.clientId, gone.id);
    }
  }

  private dateOf = ({ id }: Task) =>
    [...this.tasks.values()].find(({ recurrenceMasterId }) => recurrenceMasterId === id);

  private startSeries(task: Task): Task {
    const template = this.put({ ...task, id: undefined, clientId: null, isRecurrenceTemplate: true });
    return this.put({ ...task, recurrenceMasterId: template.id });
  }

  private put(fields: Partial<Task>): Task {
    const id = fields.id ?? ++this.lastId;
    const task = makeTask({ ...fields, id, updatedAt: this.time() });
    this.tasks.set(id, task);
    return task;
  }
}
