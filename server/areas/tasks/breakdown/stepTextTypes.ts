import type { TaskKind } from './kindOf';

/** What the assistant says when it breaks a task down. */
export interface StepTexts {
  /** In their order. The first takes five minutes at most. */
  steps: Record<TaskKind, [string, string, string, string, string]>;
  /** After the first step, for somebody who can't get started. */
  start: [string, string];
  tips: string[];
  /** With `{title}` and `{count}`. */
  done: string;
  /** In place of new steps. */
  hasSteps: string;
}
