/*
 * Finds the words that open a focus session or help somebody who is stuck. With a task the coach
 * is asked, and for a pep talk its steps are fetched first; without one a translated text is taken
 * at once. The coach answers a failure with a fixed Chinese sentence, which is recognised here by
 * comparison and exchanged for a translated one in other languages.
 */
import type { FocusTask } from '@/domain/focus/focusRecords';
import type { Task } from '@/domain/tasks/task';
import type { Translate } from '@/i18n';
import { getTasks } from '@/services/tasks/taskApi';
import { synthesizeSpeech } from '@/services/voice/speech';
import {
  getFocusPepTalkWithSpeech,
  getStuckSupport,
  PEP_TALK_FALLBACK,
  type PepTalkResult,
  STUCK_SUPPORT_FALLBACK,
  type SubtaskInfo,
} from './focusCoach';

export type PepTalk = PepTalkResult;

interface PepTalkWish {
  /** Null for a session without a task. */
  task: FocusTask | null;
  detail: Task | null;
  t: Translate;
  speakPepTalk: boolean;
}

/** A few words before a session, with their sound if wanted. There is always a text. */
export async function getFocusPepTalk({ task, detail, t, speakPepTalk }: PepTalkWish): Promise<PepTalk> {
  const { text, audioUrl } = task
    ? await askForPepTalk(task, detail, t, speakPepTalk)
    : { text: t('focus.countup_pep_talk_fallback'), audioUrl: null };
  // Speech is made here only if it is wanted and the coach sent none. It is made from the final
  // text, so a replaced fallback is spoken as it is shown.
  return { text, audioUrl: audioUrl ?? (speakPepTalk ? await synthesizeSpeech(text) : null) };
}

async function askForPepTalk(
  task: FocusTask,
  detail: Task | null,
  t: Translate,
  withSpeech: boolean,
): Promise<PepTalk> {
  const language = t('app.language_code');
  // The detail's description falls back to the task's only when it is null or missing; an empty
  // one counts as given.
  const description = detail?.description ?? task.description;
  const steps = await stepsOf(detail ?? task);
  const answer = await getFocusPepTalkWithSpeech(
    task.title,
    language,
    steps,
    description,
    task.id,
    withSpeech,
  );
  // This works only while the coach returns exactly this constant. The null sound lets the caller
  // have the translated text spoken.
  const isForeign = answer.text === PEP_TALK_FALLBACK && language !== 'zh';
  return isForeign ? { text: t('focus.pep_talk_fallback'), audioUrl: null } : answer;
}

async function stepsOf(task: FocusTask): Promise<SubtaskInfo | undefined> {
  // Not every focus task carries counts; without them both are 0, and no request is made for
  // steps.
  const { subTasks = 0, completedSubTasks = 0 } = ('_count' in task && task._count) || {};
  if (subTasks === 0) return undefined;
  try {
    const { tasks } = await getTasks({ parentId: task.id, limit: 50 });
    // Both numbers are counted from the steps received, not taken from the task, so they agree
    // with the list sent along.
    return {
      totalSubtasks: tasks.length,
      completedSubtasks: tasks.filter(({ status }) => status === 'COMPLETED').length,
      subtasks: tasks.map(({ title, status }) => ({ title, status })),
    };
  } catch (error) {
    console.log('[Focus] Get steps for the pep talk failed:', error);
    // The counts are already known, so a failed request costs the coach only the titles and states
    // of the steps.
    return { totalSubtasks: subTasks, completedSubtasks: completedSubTasks };
  }
}

/** Help for somebody who gets no further. There is always a text. */
export async function getStuckHelp(task: FocusTask | null, t: Translate): Promise<string> {
  if (!task) return t('focus.countup_stuck_fallback');
  const language = t('app.language_code');
  const text = await getStuckSupport(task.title, language);
  return text === STUCK_SUPPORT_FALLBACK && language !== 'zh' ? t('focus.get_stuck_fallback') : text;
}
