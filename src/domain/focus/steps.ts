import { isFinished, type Task } from '@/domain/tasks/task';

/** Steps whose titles begin with a number, as in "2. Sand it", by that number; the others follow as they are. */
export const inStepOrder = (steps: readonly Task[]): Task[] =>
  [...steps].sort((a, b) => numberOf(a) - numberOf(b));

const WITHOUT_NUMBER = 999;

function numberOf({ title }: Task): number {
  const [, digits] = /^(\d+)\./.exec(title) ?? [];
  return digits ? Number(digits) : WITHOUT_NUMBER;
}

/** The step to work on: the first that is still open. */
export const currentStep = (steps: readonly Task[]): Task | null =>
  steps.find(({ status }) => !isFinished(status)) ?? null;

/** What is said when a step comes up. */
export const subtaskSpeechText = ({ title, description }: Pick<Task, 'title' | 'description'>): string =>
  description ? `${title}。${description}` : title;
