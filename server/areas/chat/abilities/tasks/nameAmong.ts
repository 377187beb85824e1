import { plainWords } from '../../understanding/plainWords';
import { AND_THESE, BUT_THESE, ONLY_THESE } from '../../understanding/taskWords';
import { isNamed } from './matchTasks';

/**
 * Which of some offered things somebody names: "only the dentist", "rent and gym", "all but the dentist". Null when
 * their words are anything else.
 */
export function nameAmong<T extends { title: string }>(text: string, offered: T[]): T[] | null {
  const plain = plainWords(text);
  const isExcept = BUT_THESE.test(plain);
  const names = plain.replace(BUT_THESE, '').replace(ONLY_THESE, '').split(AND_THESE).filter(Boolean);
  const named = names.map((name) => offered.filter(({ title }) => isNamed(name, title)));
  if (names.length === 0 || named.some((meant) => meant.length !== 1)) return null;
  const chosen = named.flat();
  return isExcept ? offered.filter((thing) => !chosen.includes(thing)) : chosen;
}
