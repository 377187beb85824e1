/*
 * Turns the trace of a process into short translated texts. The summary groups the finished steps
 * by their label and puts the duration in front; a step that is still running is named from its
 * tool's name alone. Each label is looked up with an empty default, so that a missing text is
 * falsy and the next source gets its turn.
 */
import { dynamicKey, type MessageKey, type Translate } from '@/i18n';
import type { ProcessStep, ProcessTrace } from './liveProcess';
import { getToolPresentation } from './toolTexts';

/** "Worked for 8s · Saving task ×2, Checking in habit +2": what was done, first of all what was written. */
export function buildProcessSummary({ steps, durationMs }: ProcessTrace, t: Translate): string {
  // Keyed by label, not by tool name, so different tools with the same words count as one group.
  // The first step of a group decides whether it is a write.
  const groups = new Map<string, { count: number; isWrite: boolean }>();
  for (const step of steps) {
    if (step.status !== 'done') continue;
    const label = getProcessStepLabel(step, t);
    const group = groups.get(label);
    if (group) group.count += 1;
    else groups.set(label, { count: 1, isWrite: step.kind === 'write' });
  }
  const head = t('chat.process.worked_for', { duration: formatProcessDuration(durationMs, t) });
  if (groups.size === 0) return head;
  // The sort is stable: among writes, and among the others, groups keep the order in which they
  // first appeared.
  const shown = [...groups]
    .sort(([, a], [, b]) => Number(b.isWrite) - Number(a.isWrite))
    .slice(0, GROUPS_SHOWN)
    .map(([label, { count }]) => (count > 1 ? `${label} ×${count}` : label))
    .join(t('chat.process.separator'));
  // Counts groups, not steps: four groups give "+2", however often each one ran.
  const more = groups.size - GROUPS_SHOWN;
  return `${head} · ${shown}${more > 0 ? ` +${more}` : ''}`;
}

export function formatProcessDuration(ms: number, t: Translate): string {
  // NaN becomes 0 through the fallback, and then at least one second is shown.
  const seconds = Math.max(1, Math.round(ms / 1000) || 0);
  if (seconds < 60) return t('chat.process.seconds', { count: seconds });
  const [minutes, rest] = [Math.floor(seconds / 60), seconds % 60];
  return rest > 0
    ? t('chat.process.minutes_seconds', { minutes, seconds: rest })
    : t('chat.process.minutes', { count: minutes });
}

export function getProcessStepLabel({ labelKey, name, kind, label }: ProcessStep, t: Translate): string {
  // An empty labelKey counts as none. A given one replaces the lookup by tool name, even when it
  // has no text.
  const own = (labelKey as MessageKey | undefined) || toolKey(name);
  return t(own, NOTHING) || t(dynamicKey('chat.process.kind', kind), NOTHING) || label || name;
}

export const getLiveStepLabel = (name: string, t: Translate): string =>
  t(toolKey(name), NOTHING) || getToolPresentation(name, t).detail;

const GROUPS_SHOWN = 2;
const NOTHING = { defaultValue: '' };
const toolKey = (name: string) => dynamicKey('chat.process.tool', name);
