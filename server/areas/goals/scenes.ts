import type { GoalChanges } from '../../../src/domain/goals/goal';
import type { MilestoneInput } from '../../../src/domain/goals/milestone';
import type { ProjectChanges } from '../../../src/domain/goals/project';
import { clock } from '../../../src/platform/clock';
import type { Area, SceneUser, Service } from '../../core/area';
import { DAY_MS } from '../../core/wallClock';
import { goalRecords } from './goalRecords';
import { milestoneRecords } from './milestoneRecords';
import { projectRecords } from './projectRecords';

interface SceneGoal extends GoalChanges {
  title: string;
  weeksAgo: number;
}

interface SceneProject extends ProjectChanges {
  title: string;
  weeksAgo: number;
  /** Its place in the list of goals. */
  goal?: number;
  milestones?: Partial<MilestoneInput>[];
}

const inDays = (days: number) => new Date(clock.now() + days * DAY_MS).toISOString();

export const goalScenes: Area['scenes'] = {
  everyday(user, service) {
    fill(user, service, everydayGoals(), everydayProjects());
  },

  heavy(user, service) {
    const goals = Array.from({ length: 20 }, (_, at) => ({
      title: `${AIMS[at % AIMS.length]} (${at + 1})`,
      category: CATEGORIES[at % CATEGORIES.length],
      color: COLORS[at % COLORS.length],
      weeksAgo: at,
    }));
    const projects = Array.from({ length: 100 }, (_, at) => ({
      title: `${WORKS[at % WORKS.length]} (${at + 1})`,
      icon: ICONS[at % ICONS.length],
      color: COLORS[at % COLORS.length],
      goal: at % 20,
      weeksAgo: at,
    }));
    fill(user, service, goals, projects);
  },
};

/** The tasks of the scenes name the projects by their place. */
function fill({ id: userId }: SceneUser, service: Service, goals: SceneGoal[], projects: SceneProject[]) {
  const kinds = {
    goals: goalRecords(service),
    projects: projectRecords(service),
    milestones: milestoneRecords(service),
  };
  const at = (weeksAgo: number) => ({ clientUpdatedAt: clock.now() - weeksAgo * 7 * DAY_MS });
  const goalIds = goals.map(
    ({ weeksAgo, ...goal }) =>
      kinds.goals.create(userId, { ...kinds.goals.input.parse(goal), ...at(weeksAgo) }).id,
  );
  for (const { weeksAgo, goal, milestones = [], ...project } of projects) {
    const goalId = goal === undefined ? null : goalIds[goal];
    const input = kinds.projects.input.parse({ ...project, goalId });
    const { id: projectId } = kinds.projects.create(userId, { ...input, ...at(weeksAgo) });
    for (const milestone of milestones) {
      kinds.milestones.create(userId, kinds.milestones.input.parse({ ...milestone, projectId }));
    }
  }
}

const everydayGoals = (): SceneGoal[] => [
  {
    title: 'More time with the family',
    description: 'The years with all of them around one table are few.',
    category: 'relationships',
    color: '#E08D5C',
    targetDate: inDays(120),
    weeksAgo: 9,
  },
  {
    title: 'A home that runs by itself',
    category: 'personal',
    color: '#4A90E2',
    weeksAgo: 6,
  },
  {
    title: 'Swim one kilometre',
    description: 'Without a stop, and without fear of the deep end.',
    category: 'health',
    color: '#2BA6A0',
    status: 'PAUSED',
    targetDate: inDays(200),
    weeksAgo: 4,
  },
];

const everydayProjects = (): SceneProject[] => [
  {
    title: 'Grandma’s birthday',
    description:
      'She turns eighty, and nobody has told her yet that everybody comes. Lunch in the garden if the weather holds, else in the old school. The cousins bring the music, we bring the cake, and each of us writes one page of the book of memories.',
    icon: 'gift',
    color: '#E08D5C',
    goal: 0,
    dueDate: inDays(18),
    weeksAgo: 0,
    milestones: [
      {
        title: 'Everybody is invited',
        status: 'COMPLETED',
        targetDate: inDays(-12),
        completedAt: inDays(-9),
      },
      { title: 'The book of memories is printed', status: 'IN_PROGRESS', targetDate: inDays(8) },
      { title: 'The table is set', targetDate: inDays(18) },
    ],
  },
  { title: 'A calmer kitchen', icon: 'cooking', color: '#4A90E2', goal: 1, dueDate: inDays(-3), weeksAgo: 1 },
  { title: 'Learn to swim', icon: 'swimming', color: '#2BA6A0', goal: 2, weeksAgo: 2 },
  { title: 'The photo albums', icon: 'camera', color: '#9B6FD0', goal: 0, weeksAgo: 3 },
  { title: 'Japanese for the journey', icon: 'comments', weeksAgo: 5 },
];

const AIMS = ['Feel at home', 'Grow at work', 'Stay well', 'Learn something new', 'See more of the world'];
const WORKS = ['The garden', 'The new office', 'A spring course', 'The long walk', 'The cellar', 'Paperwork'];
const CATEGORIES = ['personal', 'career', 'health', 'learning', 'travel'];
const COLORS = ['#E08D5C', '#4A90E2', '#2BA6A0', '#9B6FD0', '#50C878'];
const ICONS = ['plant', 'laptop', 'book', 'walking', 'box', 'edit'];
