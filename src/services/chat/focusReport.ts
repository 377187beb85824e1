/*
 * Turns a finished focus session into the message that the user sends about it, and into send
 * options that carry the same session as data. Each value is looked for in the payload first and
 * in the string parameters second, so the report also works when only the parameters are left. The
 * text is put together from translated lines, and the options then depend on whether a habit, a
 * task or neither can be named.
 */
import type { ChatSendOptions, FocusCompletionContext } from '@/domain/chat/chatTurn';
import type { Translate } from '@/i18n';
import type { FocusCompletionPayload } from './screenTypes';

/** The parameters that tell the chat of a finished focus session, in case the payload is gone. */
export const FOCUS_REPORT_PARAMS = [
  'action',
  'payloadId',
  'focusType',
  'focusDuration',
  'userSummary',
  'taskId',
  'taskTitle',
  'habitId',
  'habitTitle',
  'currentSubtask',
  'completedSubtasks',
  'totalSubtasks',
  'subtasksList',
] as const;

type FocusReportParams = { [Name in (typeof FOCUS_REPORT_PARAMS)[number]]?: string };
type Subtasks = NonNullable<FocusCompletionPayload['subtasks']>;

/** What the user tells the assistant of a focus session; nothing without a summary. */
export function focusReport(
  params: FocusReportParams,
  payload: Partial<FocusCompletionPayload> = {},
  t: Translate,
): { text: string; options: ChatSendOptions } | undefined {
  const summary = payload.userSummary || params.userSummary;
  const title = payload.taskTitle || params.taskTitle;
  if (!summary || !title) return undefined;
  // With `||`, a payload duration of 0 also gives way to the parameter. "1500" becomes 1500
  // seconds, which the text shows as 25 minutes, while the options keep the exact seconds.
  const seconds = payload.focusDurationInSeconds || wholeNumber(params.focusDuration) || 0;
  const duration = Math.round(seconds / 60);
  const focusType = payload.focusType || focusTypeOf(params.focusType);
  const habitTitle = payload.habitTitle || params.habitTitle;
  // Text that is no number, and "0", both become undefined here, so the report goes out without a
  // task mention.
  const taskId = payload.taskId ?? (Number(params.taskId) || undefined);
  const { completed, total } = payload.subtaskProgress ?? {};
  const progress = {
    completedSubtasks: counted(completed, params.completedSubtasks),
    totalSubtasks: counted(total, params.totalSubtasks),
  };

  // A habit gets a single line and no subtasks. If it has no title of its own, the task title
  // stands in.
  const done =
    focusType === 'habit'
      ? [
          t('focus.completion.habit_chat_message_line1', {
            duration,
            habitTitle: habitTitle || title,
            count: duration,
          }),
        ]
      : [
          `@${title}`,
          '',
          t('focus.completion.chat_message_line1', { duration, count: duration }),
          ...progressLines(progress, t),
          ...subtaskLines(payload.subtasks ?? subtasksOf(params.subtasksList), t),
        ];
  const text = [...done, t('focus.completion.chat_message_line4', { summary })].join('\n');

  const session = { focusType, taskTitle: title, focusDurationSeconds: seconds };
  if (focusType === 'habit' && habitTitle) {
    // `taskTitle` has to follow the spread, because the habit's title replaces the one in
    // `session`.
    return { text, options: { focusCompletionContext: { ...session, habitTitle, taskTitle: habitTitle } } };
  }
  if (!taskId) return { text, options: { focusCompletionContext: session } };
  // The literal type comes after the spread and wins: a session of type "none" that has a task id
  // is sent as "task".
  const focusCompletionContext = { ...session, ...progress, focusType: 'task' as const, taskId };
  return { text, options: { taskMentions: [{ id: taskId, title }], focusCompletionContext } };
}

function progressLines(
  { completedSubtasks, totalSubtasks }: Pick<FocusCompletionContext, 'completedSubtasks' | 'totalSubtasks'>,
  t: Translate,
): string[] {
  // 0 of 4 is worth a line, but a total of 0 or an unknown count is not.
  if (completedSubtasks === undefined || !totalSubtasks) return [];
  const counts = { completedCount: completedSubtasks, totalCount: totalSubtasks };
  return [t('focus.completion.chat_message_line3', counts)];
}

function subtaskLines(subtasks: Subtasks, t: Translate): string[] {
  if (subtasks.length === 0) return [];
  const lines = subtasks.map(({ title, status }) => `${status === 'COMPLETED' ? '✅' : '⬜'} ${title}`);
  // The empty strings become blank lines once joined, which set the list apart from the text
  // around it.
  return ['', t('focus.completion.chat_message_subtasks_header'), ...lines, ''];
}

/** A count of 0 is believed when nothing says otherwise. */
const counted = (count: number | undefined, param: string | undefined): number | undefined =>
  count || (wholeNumber(param) ?? count);

function wholeNumber(text: string | undefined): number | undefined {
  // `parseInt` reads leading digits, so "12abc" gives 12; missing text gives NaN and thus
  // undefined.
  const number = Number.parseInt(text ?? '', 10);
  return Number.isNaN(number) ? undefined : number;
}

const focusTypeOf = (text: string | undefined): FocusCompletionContext['focusType'] =>
  text === 'habit' || text === 'none' ? text : 'task';

function subtasksOf(text: string | undefined): Subtasks {
  if (!text) return [];
  try {
    const list: unknown = JSON.parse(text);
    // Entries without a text title are dropped, null among them. The status isn't checked;
    // whatever differs from "COMPLETED" is shown as open.
    return Array.isArray(list) ? list.filter((one) => typeof one?.title === 'string') : [];
  } catch (error) {
    console.warn('[Chat] Failed to parse subtasksList:', error);
    return [];
  }
}
