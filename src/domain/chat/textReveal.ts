import { atWholeMarks } from '../markdown/wholeMarks';
import { parseQuickReplies, QUICK_REPLIES_MARK } from './parseQuickReplies';

export const REVEAL_TICK_MS = 50;
/** In about this time a text that has come is shown. */
const REVEAL_WINDOW_MS = 350;
const REVEAL_MIN_STEP = 2;
/** A mark in brackets up to this length, such as a mode tag, shows as a whole. */
const REVEAL_BRACKET_WINDOW = 40;

/** How much of the text shows after the next step, when `shown` characters of it do now. */
export function nextRevealEnd(text: string, shown: number): number {
  const hidden = text.length - shown;
  const step = Math.max(REVEAL_MIN_STEP, Math.ceil((hidden * REVEAL_TICK_MS) / REVEAL_WINDOW_MS));
  return beyondReplies(text, snapRevealEnd(text, Math.min(text.length, shown + step), shown), shown);
}

/** The answers that a reply offers become buttons: they never show as text, nor letter by letter. */
function beyondReplies(text: string, end: number, start: number): number {
  const block = text.indexOf(QUICK_REPLIES_MARK);
  if (block < 0 || end <= block) return end;
  return parseQuickReplies(text).replies.length > 0 ? text.length : Math.max(block, start);
}

/** What two texts begin with in common, in characters. */
export function commonLength(a: string, b: string): number {
  const most = Math.min(a.length, b.length);
  let length = 0;
  while (length < most && a[length] === b[length]) length += 1;
  return length;
}

function snapRevealEnd(text: string, end: number, start: number): number {
  const snapped = atWholeMarks(text, aroundBracket(text, end, start), start);
  const last = text.charCodeAt(snapped - 1);
  // An emoji is two units long, of which one alone shows as a broken sign.
  return last >= 0xd800 && last <= 0xdbff && snapped < text.length ? snapped + 1 : snapped;
}

function aroundBracket(text: string, end: number, start: number): number {
  const open = text.lastIndexOf('[', end - 1);
  if (open < start || end - open > REVEAL_BRACKET_WINDOW) return end;
  const close = text.indexOf(']', open);
  if (close < 0) return text.length - open <= REVEAL_BRACKET_WINDOW ? Math.max(open, start) : end;
  return close >= end && close - open <= REVEAL_BRACKET_WINDOW ? close + 1 : end;
}
