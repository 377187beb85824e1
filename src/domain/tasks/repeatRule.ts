import { canOccur } from './occurrences';
import { readRepeatRule } from './readRepeatRule';
import { parseRruleTokens } from './rruleTokens';

/** A typed or received rule as it is stored: RFC 5545 without DTSTART; empty for one that repeats nothing. */
export function normalizeRruleInput(text: string | null | undefined): string {
  const lines = (text ?? '').split(/\s+/).filter((line) => !/^DTSTART/i.test(line));
  const { DTSTART: _, ...tokens } = parseRruleTokens(lines.join(''));
  const parts = Object.entries(tokens).filter(([, value]) => value);
  if (tokens.FREQ?.toUpperCase() === 'NONE') return '';
  return parts.map(([name, value]) => `${name}=${value?.toUpperCase()}`).join(';');
}

/** Whether a text names days on which something can happen, whatever day it begins on. */
export function validateRrule(text: string): { valid: boolean } {
  const rule = readRepeatRule(normalizeRruleInput(text));
  return { valid: rule !== null && canOccur(rule) };
}
