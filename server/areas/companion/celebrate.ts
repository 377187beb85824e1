import type { Service } from '../../core/area';
import type { Answer } from '../chat/assistantTypes';
import { companionWorks } from './works';

/** Adds the companion's cheering sticker to an answer by which a task was finished; without one it stays as it is. */
export function celebrate(service: Service): (userId: string, answer: Answer) => Answer {
  const works = companionWorks(service);
  return (userId, answer) => {
    const { taskStatus, undo } = answer.metadata ?? {};
    const before = (undo as { changed?: { was: { status?: string } }[] } | undefined)?.changed?.[0]?.was
      .status;
    const isFinished = taskStatus === 'COMPLETED' && before !== undefined && before !== 'COMPLETED';
    const url = isFinished && works.stickerFor(userId, 'celebrate');
    return url ? { ...answer, metadata: { ...answer.metadata, sticker: { url } } } : answer;
  };
}
