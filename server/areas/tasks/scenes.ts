import { clock } from '../../../src/platform/clock';
import type { Area, SceneUser, Service } from '../../core/area';
import { DAY_MS, fromWall, MINUTE_MS, toWall } from '../../core/wallClock';
import { breakdownLog } from './breakdown/breakdownLog';
import { taskActions } from './taskActions';
import type { TaskInput } from './taskInput';
import type { StoredTask } from './taskStore';

/** A time in the user's days: today is 0, and "9:30" is on the clock on their wall. */
type Moment = [day: number, time: string];

interface SceneTask
  extends Pick<TaskInput, 'title' | 'priority' | 'description' | 'rruleString' | 'reminders'> {
  start?: Moment;
  due?: Moment;
  done?: Moment;
  isStarted?: boolean;
  category?: string;
  /** Place in the user's list of projects. */
  project?: number;
  /** A step that begins with "✓" is done. */
  steps?: string[];
}

export const taskScenes: Area['scenes'] = {
  everyday(user, service) {
    const add = taskAdder(user, service);
    for (const task of [...OPEN, ...DONE]) add(task);
    for (const task of REPEATING) add(task);
    const noteBreakdown = breakdownLog(service.db);
    for (let week = 1; week <= 40; week++) noteBreakdown(user.id, clock.now() - week * 7 * DAY_MS);
  },

  heavy(user, service) {
    const add = taskAdder(user, service);
    for (let i = 0; i < 2000; i++) {
      const title = `${VERBS[i % VERBS.length]} ${THINGS[(i * 7) % THINGS.length]} (${i + 1})`;
      const priority = PRIORITIES[i % PRIORITIES.length];
      const time = `${8 + (i % 12)}:${i % 2 ? '30' : '00'}`;
      const project = Math.floor(i / 20);
      if (i % 10 < 7) add({ title, priority, project, done: [-1 - (i % 365), time] });
      else add({ title, priority, project, ...(i % 3 && { due: [(i % 60) - 10, time] }) });
    }
    for (let hour = 7; hour < 15; hour++) {
      add({ title: `Plan the talk (${hour - 6})`, start: [0, `${hour}:00`], due: [0, `${hour}:45`] });
    }
  },
};

function taskAdder(user: SceneUser, service: Service): (task: SceneTask) => void {
  const { store, writer } = taskActions(service);
  const now = clock.now();
  const today = Math.floor(toWall(now, user.timezone) / DAY_MS) * DAY_MS;
  const projects = service.db
    .prepare<[string], number>('SELECT id FROM projects WHERE user_id = ? ORDER BY id')
    .pluck()
    .all(user.id);

  const at = ([day, time]: Moment) => {
    const [hours = 0, minutes = 0] = time.split(':').map(Number);
    return fromWall(today + day * DAY_MS + (hours * 60 + minutes) * MINUTE_MS, user.timezone);
  };
  const complete = (task: StoredTask, time: number) =>
    writer.update(task, { status: 'COMPLETED', clientUpdatedAt: Math.min(time, now) });

  return ({ start, due, done, isStarted, category = null, project, steps = [], rruleString, ...input }) => {
    const begin = start ?? due ?? done;
    const clientUpdatedAt = Math.min(now, begin ? at(begin) : now) - 2 * DAY_MS;
    const created = writer.create(user.id, {
      ...input,
      clientUpdatedAt,
      startAt: start && at(start),
      dueAt: due && at(due),
      timezone: start || due ? user.timezone : null,
      status: isStarted ? 'IN_PROGRESS' : 'PENDING',
      projectId: project === undefined ? null : projects[project],
    });
    const task = store.save({ ...created, category });
    for (const step of steps) {
      const title = step.replace('✓ ', '');
      const status = title === step ? 'PENDING' : 'COMPLETED';
      writer.create(user.id, { title, status, parentId: task.id, clientUpdatedAt });
    }
    if (done) complete(task, at(done));
    if (rruleString) keepUp(writer.update(task, { rruleString, clientUpdatedAt }));
  };

  /** A series that began weeks ago has been ticked ever since. */
  function keepUp(first: StoredTask): void {
    for (
      let open: StoredTask | undefined = first;
      open;
      [open] = store.openOccurrencesOf(first.masterId ?? 0)
    ) {
      const time = (open.dueAt ?? open.startAt ?? now) + 10 * MINUTE_MS;
      if (time > now) return;
      complete(open, time);
    }
  }
}

const OPEN: SceneTask[] = [
  {
    title: 'Send Maya the slides for Thursday',
    priority: 'HIGH',
    due: [0, '16:00'],
    isStarted: true,
    category: 'Work',
    steps: [
      '✓ Collect the numbers',
      '✓ Cut it down to eight slides',
      'Check the last chart',
      'Write two lines to go with it',
    ],
    reminders: [{ unit: 'minutes', value: 30, relative_to: 'due_at' }],
  },
  { title: 'Call the dentist about the crown', priority: 'URGENT', due: [0, '11:30'], category: 'Health' },
  { title: 'Pick up the parcel before the shop closes', due: [0, '18:30'], category: 'Errands' },
  { title: 'Walk with Sam', priority: 'LOW', start: [0, '19:00'], due: [0, '20:00'], category: 'Friends' },
  { title: 'Return the library books', due: [-1, '18:00'], category: 'Errands' },
  {
    title: 'Send in the travel receipts',
    priority: 'HIGH',
    due: [-4, '17:00'],
    category: 'Work',
    description: 'They are in the blue folder. The form asks for the **project number**.',
  },
  { title: 'Team lunch: say what I eat', due: [1, '12:00'], category: 'Work' },
  {
    title: 'Order Grandma’s cake',
    priority: 'HIGH',
    due: [2, '17:00'],
    category: 'Family',
    project: 0,
    steps: ['Ask Mum about the nuts', 'Choose the size', 'Order it'],
  },
  { title: 'Write Grandma’s card', due: [4, '20:00'], category: 'Family', project: 0 },
  {
    title: 'Book the train to Grandma',
    priority: 'URGENT',
    due: [1, '21:00'],
    category: 'Family',
    project: 0,
  },
  {
    title: 'Empty one kitchen drawer',
    priority: 'LOW',
    start: [3, '10:00'],
    due: [3, '10:30'],
    category: 'Home',
    project: 1,
    steps: ['Everything out', 'Keep, give away, bin', 'Wipe it', 'Only the keepers go back'],
  },
  { title: 'Find a lamp for above the table', category: 'Home', project: 1 },
  { title: 'Renew the passport', priority: 'MEDIUM', due: [12, '12:00'], category: 'Errands' },
  { title: 'Ask Jo for the name of her physio', category: 'Health' },
  { title: 'Look at that pottery class', priority: 'LOW' },
  { title: 'Draft the plan for the spring release', start: [5, '9:30'], due: [6, '17:00'], category: 'Work' },
];

const DONE: SceneTask[] = [
  { title: 'Reply to the landlord', done: [0, '0:20'], category: 'Home' },
  { title: 'Buy oat milk and batteries', done: [-1, '18:10'], category: 'Errands' },
  {
    title: 'Book the eye test',
    priority: 'HIGH',
    due: [-1, '17:00'],
    done: [-1, '10:05'],
    category: 'Health',
  },
  { title: 'Clear the inbox down to twenty', done: [-2, '15:40'], category: 'Work' },
  { title: 'Hang up the coat hooks', done: [-3, '11:20'], category: 'Home', project: 1 },
  { title: 'Ask the cousins about the present', done: [-5, '20:15'], category: 'Family', project: 0 },
  {
    title: 'Hand in the quarterly report',
    priority: 'URGENT',
    due: [-8, '12:00'],
    done: [-8, '11:48'],
    category: 'Work',
  },
  { title: 'Cancel the gym that I never go to', done: [-11, '21:30'], category: 'Errands' },
  { title: 'Descale the kettle', priority: 'LOW', done: [-15, '9:15'], category: 'Home' },
  { title: 'Thank Lena for her help', done: [-19, '13:00'], category: 'Friends' },
];

const REPEATING: SceneTask[] = [
  {
    title: 'Vitamins and a glass of water',
    start: [-20, '8:00'],
    due: [-20, '9:00'],
    rruleString: 'FREQ=DAILY',
    category: 'Health',
  },
  { title: 'Put the bins out', due: [-21, '20:00'], rruleString: 'FREQ=WEEKLY;BYDAY=TU', category: 'Home' },
  {
    title: 'Look at the week ahead',
    priority: 'HIGH',
    start: [-21, '17:30'],
    due: [-21, '18:00'],
    rruleString: 'FREQ=WEEKLY;BYDAY=SU',
    steps: ['Calendar', 'What is overdue?', 'Pick three things that matter'],
  },
  {
    title: 'Pay the rent',
    priority: 'URGENT',
    due: [-40, '12:00'],
    rruleString: 'FREQ=MONTHLY;BYMONTHDAY=1',
    category: 'Home',
  },
];

const VERBS = ['Call', 'Write to', 'Prepare', 'Tidy', 'Check', 'Pay for', 'Look into', 'Finish', 'Plan'];
const THINGS = [
  'the dentist',
  'the garden',
  'the report',
  'the cellar',
  'Maya’s present',
  'the insurance',
  'the bike',
  'the slides',
  'the holiday',
  'the heating',
  'the photos',
];
const PRIORITIES = ['MEDIUM', 'LOW', 'MEDIUM', 'HIGH', 'MEDIUM', 'URGENT'] as const;
