export interface QuickReply {
  label: string;
  /** What a press sends. */
  value: string;
}

/**
 * Parts a reply from the answers that it offers. They stand in a block at its end, which stays open while the reply
 * comes, and which is text like any other when it offers nothing.
 */
export function parseQuickReplies(text: string): { cleanContent: string; replies: QuickReply[] } {
  const block = CLOSED_BLOCK.exec(text) ?? OPEN_BLOCK.exec(text);
  const replies = (block?.[1] ?? '').split('\n').flatMap(toQuickReply);
  const kept = replies.length > 0 ? text.replace(CLOSED_BLOCK, '').replace(OPEN_BLOCK, '') : text;
  return { cleanContent: kept.replace(PLAN_COMPLETE, '').trim(), replies };
}

export const QUICK_REPLIES_MARK = '[quick-replies]';
const CLOSED_BLOCK = /\[quick-replies\]\n?([\s\S]*?)\[\/quick-replies\]/;
const OPEN_BLOCK = /\[quick-replies\]\n?([\s\S]*)$/;
/** A badge says it in its place. */
const PLAN_COMPLETE = /\n?\[plan-complete\]\n?/g;

function toQuickReply(line: string): QuickReply[] {
  const bar = line.indexOf('|');
  const label = line.slice(0, Math.max(bar, 0)).trim();
  const value = line.slice(bar + 1).trim();
  return label && value ? [{ label, value }] : [];
}
