import { type SetStateAction, useCallback, useState } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { failureText } from '@/services/failureText';
import { createRequestId } from '@/services/http/requestId';
import { createAndDecomposeTask, type TaskBreakdownResult } from '@/services/tasks/breakdownApi';
import { useZenBreakdownStore } from '@/store/home/zenBreakdown';
import { dropFormDraft, keepFormDraft, readFormDraft, useFormDrafts } from '@/store/shell/formDrafts';
import { holdBreakdown } from '@/sync/tasks/holdBreakdown';
import { usersWork } from '@/sync/usersWork';

const DRAFT = 'task-breakdown';
/**
 * What was sent last and has no answer yet. The same text goes out under the same id, also after a restart, so that a
 * lost answer makes no second task.
 */
const ATTEMPT = 'task-breakdown:attempt';

/** A task that is written or spoken, and what the assistant makes of it. */
export function useNewTaskBreakdown() {
  const { t, locale } = useLocalization();
  const text = useFormDrafts(({ drafts }) => (drafts[DRAFT]?.content as string | undefined) ?? '');
  const [phase, setPhase] = useState<'idle' | 'decomposing' | 'result'>('idle');
  const [failure, setFailure] = useState('');
  const [result, setResult] = useState<TaskBreakdownResult | null>(null);

  const setText = useCallback((action: SetStateAction<string>) => {
    const last = readFormDraft<string>(DRAFT) ?? '';
    const next = typeof action === 'function' ? action(last) : action;
    if (next) keepFormDraft(DRAFT, next);
    else dropFormDraft(DRAFT);
  }, []);

  async function send() {
    const title = text.trim();
    if (!title || phase === 'decomposing') return;
    const isStillThere = usersWork();
    setPhase('decomposing');
    setFailure('');
    const last = readFormDraft<{ title: string; requestId: string }>(ATTEMPT);
    const requestId = last?.title === title ? last.requestId : createRequestId();
    keepFormDraft(ATTEMPT, { title, requestId });
    try {
      const made = await createAndDecomposeTask(title, locale, 'atomic', requestId);
      if (!isStillThere()) return;
      dropFormDraft(ATTEMPT);
      // All of this counts for those, too, who have left the page meanwhile.
      setText('');
      useZenBreakdownStore.getState().setLastTask(made.parentTask);
      holdBreakdown(made);
      setResult(made);
      setPhase('result');
    } catch (error) {
      setPhase('idle');
      setFailure(failureText(error) || t('task_breakdown.process_failed'));
    }
  }

  const beginAnew = () => {
    setPhase('idle');
    setFailure('');
    setResult(null);
    setText('');
  };
  return { text, setText, phase, failure, result, send, beginAnew };
}
