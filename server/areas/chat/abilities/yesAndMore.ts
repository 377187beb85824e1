import type { Ability, Answer, Said } from '../assistantTypes';
import { YES, YES_ALONE } from '../understanding/answerWords';
import { ALSO } from '../understanding/correctionWords';

const YES_FIRST = new RegExp(`^(?:${YES}|${YES_ALONE})[\\s,、，.!]+`, 'iu');

/** "Yes, and bread" is a yes to what was asked, and then one thing more. */
export const yesAndMore =
  (ability: Ability): Ability =>
  (said) => {
    const more = said.text.replace(YES_FIRST, '');
    const isAsked = said.before[0]?.metadata.question !== undefined;
    const isMore = isAsked && more !== said.text && more.search(ALSO) >= 0;
    const done = isMore ? ability(saying('yes', said)) : null;
    if (!done?.tools?.some(({ kind }) => kind === 'write')) return ability(said);
    const all = [...(done.earlier ?? []), { ...done, earlier: [] }];
    const next = ability(
      saying(more, { ...said, before: [...all.map(asSaid).reverse(), yesOf(said), ...said.before] }),
    );
    return next ? { ...next, earlier: [...all, ...(next.earlier ?? [])] } : done;
  };

const saying = (text: string, said: Said): Said => ({ ...said, text, written: text, whole: text });
const yesOf = ({ messageId }: Said) => ({ id: messageId, isUser: true, text: 'yes', metadata: {} });
const asSaid = ({ text, metadata = {} }: Answer) => ({ id: '', isUser: false, text, metadata });
