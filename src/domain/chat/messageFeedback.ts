import type { MessageFeedback, MessageFeedbackInput } from './chatMetadata';
import { cutText } from './cutText';

/** Why a reply was good or not; the service knows these codes. */
export const UP_REASONS = ['helpful', 'encouraging', 'actionable'] as const;
export const DOWN_REASONS = [
  'inaccurate',
  'ignored_request',
  'wrong_action',
  'too_long',
  'wrong_tone',
  'other',
] as const;

export const FEEDBACK_COMMENT_MAX_LENGTH = 2000;
const MOST_REASONS = 10;

export const isMessageFeedback = (value: unknown): value is MessageFeedback =>
  ['up', 'down'].includes(Object(value).rating);

/** A rating as it is kept and sent: what says nothing is left out. */
export function tidyFeedback({ rating, reasons, comment }: MessageFeedbackInput) {
  const words = cutText(comment?.trim() ?? '', FEEDBACK_COMMENT_MAX_LENGTH);
  return {
    rating,
    ...(reasons.length > 0 && { reasons: reasons.slice(0, MOST_REASONS) }),
    ...(words && { comment: words }),
  };
}
