import type { TaskPriority } from '../../../src/domain/tasks/task';

/** An open task or a habit that has something left for today. */
export interface Candidate {
  sourceType: 'TASK' | 'HABIT';
  sourceId: number;
  priority?: TaskPriority;
  isStarted?: boolean;
  /** Minutes from now; below 0 it is overdue. A habit's is its reminder. */
  dueIn?: number;
  /** By the user's date. */
  isDueToday?: boolean;
}

export type CareType = 'HYDRATE' | 'REST' | 'EXERCISE' | 'MEAL' | 'SLEEP';
export type Reason = 'overdue' | 'today' | 'soon' | 'started' | 'important' | 'someday' | 'habit';

/** What became of an earlier card. */
export interface EarlierCard {
  type: string;
  sourceType: string | null;
  sourceId: number | null;
  outcome: 'done' | 'skipped' | 'gone' | null;
  minutesAgo: number;
}

export type Choice = { care: CareType } | { candidate: Candidate; reason: Reason };

const DAY = 24 * 60;
const PRIORITY: Record<TaskPriority, number> = { URGENT: 40, HIGH: 25, MEDIUM: 10, LOW: 0 };
/** After so many cards with something to do comes one that is good for people. */
const WORK_BEFORE_CARE = 3;

/**
 * The one thing to do now: what is due or begun comes first, what was put off comes last, and now and then something to
 * eat, drink or move. `hour` is what the user's clock shows, `earlier` are the cards of the last day, the newest first.
 */
export function chooseCard(candidates: Candidate[], hour: number, earlier: EarlierCard[]): Choice {
  if (hour >= 23 || hour < 5) {
    const wasTold = earlier.some(({ type, minutesAgo }) => type === 'SLEEP' && minutesAgo < 6 * 60);
    if (!wasTold) return { care: 'SLEEP' };
  }
  const lastCare = earlier.findIndex(({ sourceType }) => sourceType === null);
  const workSince = lastCare === -1 ? earlier.length : lastCare;
  const best = candidates
    .map((candidate) => ({ candidate, ...weigh(candidate, earlier) }))
    .sort((a, b) => b.weight - a.weight || a.candidate.sourceId - b.candidate.sourceId)[0];
  // Somebody who puts everything off gets something easy in between.
  if (!best || workSince >= WORK_BEFORE_CARE || (best.weight < 0 && workSince > 0)) {
    return { care: careFor(hour, earlier) };
  }
  return { candidate: best.candidate, reason: best.reason };
}

function weigh(
  { sourceType, sourceId, priority = 'MEDIUM', isStarted, dueIn, isDueToday }: Candidate,
  earlier: EarlierCard[],
) {
  const putOff = earlier.filter(
    (card) => card.outcome === 'skipped' && card.sourceType === sourceType && card.sourceId === sourceId,
  ).length;
  const [reason, urgency] =
    sourceType === 'HABIT'
      ? (['habit', habitUrgency(dueIn)] as const)
      : taskUrgency(priority, isStarted, dueIn, isDueToday);
  return { reason, weight: urgency + PRIORITY[priority] - putOff * 150 };
}

function taskUrgency(
  priority: TaskPriority,
  isStarted = false,
  dueIn = Number.POSITIVE_INFINITY,
  isDueToday = false,
): readonly [Reason, number] {
  if (dueIn >= 0 && dueIn <= 90) return ['soon', 90];
  if (isStarted) return ['started', 70];
  if (dueIn < 0) return ['overdue', 60];
  if (isDueToday) return ['today', 50];
  if (priority === 'URGENT' || priority === 'HIGH') return ['important', 25];
  return ['someday', dueIn <= 7 * DAY ? 15 : 5];
}

/** From an hour before its reminder on it is a good time. */
const habitUrgency = (dueIn = Number.POSITIVE_INFINITY) => (dueIn <= 60 ? 55 : 30);

function careFor(hour: number, earlier: EarlierCard[]): CareType {
  const isMealtime = (hour >= 7 && hour < 10) || (hour >= 12 && hour < 14) || (hour >= 18 && hour < 20);
  const options: [CareType, isDue: boolean, everyHours: number][] = [
    ['MEAL', isMealtime, 3],
    ['REST', earlier.filter(({ outcome }) => outcome === 'done').length >= WORK_BEFORE_CARE, 3],
    ['EXERCISE', hour >= 9 && hour < 21, 4],
  ];
  const due = options.find(
    ([type, isDue, hours]) =>
      isDue && !earlier.some((card) => card.type === type && card.minutesAgo < hours * 60),
  );
  return due?.[0] ?? 'HYDRATE';
}
