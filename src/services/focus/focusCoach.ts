import { apiClient } from '@/services/http/apiClient';
import { payloadOf } from '@/services/http/payloadOf';
import { getSpeechPreferences } from '@/services/voice/speechPreferences';

export interface PepTalkResult {
  text: string;
  /** The spoken text: a path on the service, or a whole address. */
  audioUrl: string | null;
}

export interface SubtaskInfo {
  totalSubtasks: number;
  completedSubtasks: number;
  subtasks?: { title: string; status: string }[];
}

/** What is answered when the coach can't be reached, whatever the language. */
export const PEP_TALK_FALLBACK = '准备好进入专注状态了吗？让我们开始吧！';
export const STUCK_SUPPORT_FALLBACK = '没关系，遇到困难很正常。要不先休息一下，或者试试从最小的一步开始？';

/** A few words before a session, spoken too if wanted. Never fails. */
export async function getFocusPepTalkWithSpeech(
  taskTitle: string,
  userLanguage = 'zh',
  subtaskInfo?: SubtaskInfo,
  taskDescription?: string | null,
  taskId?: number,
  withSpeech = true,
): Promise<PepTalkResult> {
  const reply = await askCoach<{ pep_talk?: string; audioUrl?: unknown }>('pep-talk', {
    taskTitle,
    userLanguage,
    ...(withSpeech && { speech: getSpeechPreferences() }),
    ...(taskId && { taskId }),
    ...(subtaskInfo && { subtaskInfo }),
    ...(taskDescription && { taskDescription }),
  });
  if (!reply?.pep_talk) return { text: PEP_TALK_FALLBACK, audioUrl: null };
  const { pep_talk: text, audioUrl } = reply;
  return { text, audioUrl: typeof audioUrl === 'string' ? audioUrl : null };
}

/** Help for somebody who gets no further. Never fails. */
export async function getStuckSupport(taskTitle: string, userLanguage = 'zh'): Promise<string> {
  const reply = await askCoach<{ support_text?: string }>('stuck-support', { taskTitle, userLanguage });
  return reply?.support_text || STUCK_SUPPORT_FALLBACK;
}

async function askCoach<Reply>(what: string, body: object): Promise<Reply | null> {
  try {
    return await payloadOf<Reply>('errors.api.fetch_failed', apiClient.post(`/api/ai/focus/${what}`, body));
  } catch (error) {
    console.log(`[FocusCoach] ${what} failed:`, error instanceof Error ? error.message : error);
    return null;
  }
}
