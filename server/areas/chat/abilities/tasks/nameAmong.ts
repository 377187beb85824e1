import { plainWords } from '../../understanding/plainWords';
import { isNamed } from './matchTasks';

/**
 * Which of some offered things somebody names: "only the dentist", "rent and gym", "all but the dentist". Null when
 * their words are anything else.
 */
export function nameAmong<T extends { title: string }>(text: string, offered: T[]): T[] | null {
  const plain = plainWords(text);
  const isExcept = EXCEPT.test(plain);
  const names = plain.replace(EXCEPT, '').replace(ONLY, '').split(AND).filter(Boolean);
  const named = names.map((name) => offered.filter(({ title }) => isNamed(name, title)));
  if (names.length === 0 || named.some((meant) => meant.length !== 1)) return null;
  const chosen = named.flat();
  return isExcept ? offered.filter((thing) => !chosen.includes(thing)) : chosen;
}

const AND =
  /\s*[,;、，]\s*(?:(?:and|und|et|y|e|và)\s+)?|\s+(?:and|und|et|y|e|và)\s+|[と和跟]|(?:하고|랑|와|과)\s+/iu;

const EXCEPT =
  /^(?:(?:all(?: of them)?|everything|alle[s]?|tou(?:t|s|tes)|tod[oa]s?|tutt[oiea]|tất cả|move all|全部|都)\s*)?(?:but|except(?: for)?|without|not|nicht|außer|ohne|sauf|pas|excepto|menos|salvo|no|tranne|non|trừ|không|除了|不要改?|别改|別改)\s*(?=\S)|(?:以外|はそのまま.*|はやめて.*|除外|\s*(?:말고|빼고).*)$/iu;
const ONLY =
  /^(?:(?:only|just|nur|seulement|juste|sólo|solo|solamente|soltanto|chỉ|只改?|就)\s*(?:move|改)?\s*(?=\S))|(?:だけ|のみ|만)(?:で|옮겨.*)?$/iu;
