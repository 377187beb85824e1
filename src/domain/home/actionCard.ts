import type { TaskStatus } from '@/domain/tasks/task';

/** One thing to do now, as the service has chosen it. */
export interface ActionCard {
  cardId: string;
  /** "ACTION", "HYDRATE", "REST", "EXERCISE", "MEAL" or "SLEEP"; anything else is looked at as the first. */
  cardType: string;
  title: string;
  /** Why this is the thing to do now. */
  whyNow?: string | null;
  /** How much energy it takes. */
  energyLevel?: 'HIGH' | 'MEDIUM' | 'LOW' | null;
  /** 0 or less means that it takes no fixed time. */
  estimatedMinutes: number;
  /** "TASK" or "HABIT" for what it was made from. */
  sourceType: string | null;
  sourceId: number | null;
  /** The first steps; empty until they are asked for, unless the task had some. */
  subtasks: ActionCardSubtask[];
  /** For screens that show a task which is not on the device. */
  taskDescription?: string | null;
  /** Hints at the picture. */
  imageTag?: string | null;
}

/** A subtask of the task that the card was made from, under its task id. */
export interface ActionCardSubtask {
  id: number;
  title: string;
  description: string | null;
  status: TaskStatus;
}

/** The user's energy as the deck sees it. */
export interface WhatsNextEnergy {
  /** 0 to 100. */
  level: number;
  band: 'high' | 'medium' | 'low';
}

export interface NextActionCardResult {
  card: ActionCard;
  /** The day to which the service counts the card; whatever is said about the card names it. */
  date: string;
  deckId: string | number;
  energy?: WhatsNextEnergy;
}

/** The card that the deck shows. */
export interface NextActionCard extends Omit<NextActionCardResult, 'energy'> {
  energy: WhatsNextEnergy | null;
  /** When this device got it. */
  receivedAt?: number;
}

/** A meal or bed is the thing to do for so long, and then no more. */
const CARE_LASTS_MS = 3 * 3_600_000;

/** Whether a card about nothing but the hour has had its time. */
export const isCareOver = (card: CardSource, since: number, now: number): boolean =>
  card.sourceType === null && now - since >= CARE_LASTS_MS;

/** What the service has ticked with a card; without a `sourceId` there was nothing to tick. */
export interface ActionCardCompletion {
  sourceType: string | null;
  sourceId: number | null;
}

type CardSource = Pick<ActionCard, 'sourceType' | 'sourceId'>;

/** The task or habit behind a card. */
export function sourceOf({ sourceType, sourceId }: CardSource): { taskId?: number; habitId?: number } {
  if (sourceId === null) return {};
  if (sourceType === 'TASK') return { taskId: sourceId };
  return sourceType === 'HABIT' ? { habitId: sourceId } : {};
}
