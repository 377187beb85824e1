/*
 * Plays a person who picks a random action and a task for it, carries it out in a device's app and
 * notes the deed in the diary. Control runs from act through the choice of a task to perform,
 * whose result holds what was asked for; act adds the key and the time from the change that the
 * app recorded. Each title begins with the number of its task, and thingOf reads it back, so a
 * task can be followed across devices whatever id it has.
 */
import type { Task, TaskMutationInput } from '../../src/domain/tasks/task';
import type { App } from './buildApp';
import type { Device } from './device';
import type { Deed, Diary } from './diary';
import type { Random } from './random';

/**
 * Relative weights that add up to 113, so a plain new task comes in about 18 of 100 picks. The
 * keys are also the list of actions.
 */
const HOW_OFTEN = {
  add: 20,
  addRepeating: 3,
  addStep: 14,
  edit: 18,
  editSeries: 2,
  repeat: 1,
  tick: 14,
  untick: 6,
  editStep: 5,
  tickStep: 7,
  order: 10,
  delete: 9,
  deleteStep: 4,
};
type Action = keyof typeof HOW_OFTEN;

const RULES = ['FREQ=DAILY', 'FREQ=WEEKLY;BYDAY=MO,TH', 'FREQ=DAILY;COUNT=3'];
const DAY_MS = 86_400_000;

type Done = Pick<Deed, 'kind' | 'fields' | 'parent' | 'order'>;

/** Does what people do to their tasks, and notes it. */
export class User {
  private lastThing = 0;
  private lastText = 0;
  /** Tasks whose screens were opened since an app has started; they may have changed since. */
  private readonly opened = new WeakMap<App, Task[]>();
  /** When each thing was last changed, counted in deeds. */
  private readonly lastTurns = new Map<number, number>();

  constructor(
    private readonly random: Random,
    private readonly diary: Diary,
  ) {}

  /** Whether there was anything to do. */
  act(device: Device): boolean {
    const { app, name } = device;
    if (!app?.isSignedIn()) return false;
    const action = this.random.weighted(HOW_OFTEN);
    const task = this.pickOpened(action, device) ?? this.pickTask(this.tasksFor(action, app));
    if (task) this.opened.set(app, [...(this.opened.get(app) ?? []), task]);
    // A deed is noted only if the app's last change is another one afterwards; otherwise nothing
    // was recorded that could be followed up.
    const before = app.lastChange();
    const done = this.perform(app, action, task);
    const change = app.lastChange();
    // Of a task that has turned out to repeat, the app asks first which occurrences are meant.
    if (!done || !change || change === before) return false;
    const { id, payload, createdAt } = change;
    // For an added step, task is the parent, so the number comes from the counter that add has
    // just raised.
    const thing = done.kind === 'add' ? this.lastThing : thingOf(task as Task);
    const { data, optimisticTask = task, taskId } = payload;
    const key = String(data?.clientId ?? optimisticTask?.clientId ?? taskId);
    const at = Date.parse(payload.clientUpdatedAt ?? createdAt);
    const repeats = !!optimisticTask?.rruleString;
    // The count is read before the deed is added: the first deed gets turn 0, the same as a task
    // without any.
    this.lastTurns.set(thing, this.diary.deeds.length);
    this.diary.add(id, { ...done, device: name, thing, key, at, repeats });
    const what = `#${thing} (${key})${done.parent ? ` of #${done.parent}` : ''}`;
    this.diary.log(`${name}: ${action} ${what} ${JSON.stringify(done.order ?? done.fields)}`, thing);
    return true;
  }

  private tasksFor(action: Action, app: App): Task[] {
    const { open, done, steps } = app.heldTasks();
    const stepsOf = ({ id }: Task) => steps[id] ?? [];
    switch (action) {
      case 'untick':
        return done;
      case 'edit':
      case 'delete':
        return this.random.chance(0.8) ? open : done;
      case 'editSeries':
        return open.filter((task) => task.recurrenceMasterId);
      case 'editStep':
      case 'tickStep':
      case 'deleteStep':
        return [...open, ...done].flatMap(stepsOf);
      case 'order':
        return open.filter((task) => stepsOf(task).length > 1);
      default:
        return open;
    }
  }

  /** Mostly one that was changed lately, on whichever device: so that changes get in each other's way. */
  private pickTask(tasks: Task[]): Task | undefined {
    // Five draws, with repeats possible, of which the one changed last wins: turns 12, 40 and 7
    // give 40. Without tasks the draws are filtered out and the result is undefined.
    const some = Array.from({ length: 5 }, () => this.random.pick(tasks)).filter((task) => !!task);
    const turn = (task: Task) => this.lastTurns.get(thingOf(task)) ?? 0;
    return some.sort((a, b) => turn(b) - turn(a))[0];
  }

  /** Sometimes a screen is still open that shows a task as it was a while ago. */
  private pickOpened(action: Action, { app, name }: Device): Task | undefined {
    // Four times in five, and for actions such as order or untick, the task comes from what the
    // app holds now.
    if (!app || !/^(edit|tick|delete|add)Step$|^(edit|tick|delete)$/.test(action) || this.random.chance(0.8))
      return undefined;
    const opened = this.opened.get(app) ?? [];
    const task = this.random.pick(action === 'addStep' ? opened.filter(({ parentId }) => !parentId) : opened);
    // Whoever deletes a task leaves its screen.
    const left = task && [thingOf(task), this.diary.parentOf(thingOf(task))];
    // Only deletions on this very device close the screen; after one on the other device the old
    // copy may still be edited.
    const isLeft = this.diary.deeds.some(
      ({ kind, device, thing }) => kind === 'delete' && device === name && left?.includes(thing),
    );
    return isLeft ? undefined : task;
  }

  private perform(app: App, action: Action, task: Task | undefined): Done | null {
    if (action === 'add') return this.add(app, this.random.chance(0.3) ? this.dueDate() : {});
    if (action === 'addRepeating') return this.add(app, {}, { rruleString: this.random.pick(RULES) });
    if (!task) return null;
    switch (action) {
      case 'addStep':
        return { ...this.add(app, {}, { parentId: task.id }), parent: thingOf(task) };
      case 'tick':
      case 'untick':
      case 'tickStep': {
        // Worked out from the copy at hand, which may be old: ticking on an old screen can set the
        // status that the task already has.
        const status = task.status === 'COMPLETED' ? 'PENDING' : 'COMPLETED';
        app.updateTaskStatusLocalFirst(task.id, status);
        return { kind: 'edit', fields: { status } };
      }
      case 'order': {
        // Moves the first step to the end: a, b, c becomes b, c, a. Without steps the order is
        // empty.
        const [first, ...others] = app.heldTasks().steps[task.id] ?? [];
        const steps = first ? [...others, first] : [];
        app.orderSteps(
          task.id,
          steps.map(({ id }) => id),
        );
        return { kind: 'order', fields: {}, order: steps.map(({ clientId }) => clientId ?? '') };
      }
      case 'delete':
      case 'deleteStep':
        void app.removeTask(task.id, { scope: this.scopeFor(task) });
        return { kind: 'delete', fields: {} };
      case 'editSeries':
        return this.edit(app, task, { updateTemplate: true });
      case 'repeat':
        return this.edit(app, task, { rruleString: RULES[0] });
      default:
        return this.edit(app, task);
    }
  }

  /**
   * What is in notCompared goes to the app but not into the deed, so the verdict does not look for
   * it on the task.
   */
  private add(app: App, extra: TaskMutationInput, notCompared: TaskMutationInput = {}): Done {
    const fields = { title: this.titleOf(++this.lastThing), ...extra };
    app.addTask({ ...fields, ...notCompared });
    return { kind: 'add', fields };
  }

  private edit(app: App, task: Task, notCompared: TaskMutationInput = {}): Done {
    const { random } = this;
    // A chance that fails spreads false, which adds no field. Priority is set in any case, so an
    // edit is never empty.
    const fields: TaskMutationInput = {
      ...(random.chance(0.6) && { title: this.titleOf(thingOf(task)) }),
      ...(random.chance(0.3) && { description: random.chance(0.3) ? null : `Text ${++this.lastText}` }),
      ...(random.chance(0.3) && (random.chance(0.3) ? { dueAt: null } : this.dueDate())),
      // Forms send it along with every edit.
      ...(random.chance(0.3) && { status: task.status }),
      priority: random.pick(['LOW', 'MEDIUM', 'HIGH', 'URGENT'] as const),
    };
    app.editTask(task.id, { ...fields, ...notCompared });
    return { kind: 'edit', fields };
  }

  /**
   * An edited title has to keep its leading number, or thingOf could no longer tell the task: "#12
   * 40" is read as 12.
   */
  private titleOf = (thing: number) => `#${thing} ${++this.lastText}`;

  private dueDate = () => ({
    dueAt: new Date(Date.now() + this.random.below(20) * DAY_MS).toISOString(),
  });

  private scopeFor(task: Task): 'this' | 'future' | undefined {
    if (!task.recurrenceMasterId) return undefined;
    return this.random.chance(0.6) ? 'this' : 'future';
  }
}

/** The number that all titles of a task begin with. */
export const thingOf = ({ title }: { title: string }): number => Number(/^#(\d+)/.exec(title)?.[1]);
