import { DOSE_TEXTS } from '../../answers/doseTexts';
import type { Ability, Answer, Said } from '../../assistantTypes';
import { namesMedicine } from '../../understanding/crisisIn';
import { isLikely } from '../../understanding/likely';
import { readTime, timeRuns } from '../../understanding/readTime';
import { dosePartsIn } from '../../understanding/toldDose';
import { yesOrNo } from '../../understanding/yesOrNo';
import { saidAfter } from '../saidThen';
import { isItKnown } from '../tasks/meantTasks';

const MOST_SIGNS = 200;

/**
 * Who tells in few words that they took their medicine hears of that, and finds no task "pill": "pill n coffee done",
 * "tablette + glas wasser", "jetzt genommen. brauch n neues rezept".
 */
export const toldDose =
  (ability: Ability): Ability =>
  (asked) => {
    const { text, language, hasPictures, request } = asked;
    if (hasPictures || request.chatMode || text.length > MOST_SIGNS || yesOrNo(text) !== null)
      return ability(asked);
    const parts = dosePartsIn(text, language);
    const isBeside = parts.some(({ kind }) => kind === 'name') && parts.some(({ kind }) => kind === 'drink');
    const isOwn = parts.some(({ kind }) => kind === 'taken') || isBeside;
    const said = isOwn ? withoutPlan(asked) : asked;
    const others = parts.filter(({ kind }) => /other|drink/.test(kind));
    // What is heard as one dose already keeps its name and its time.
    const isPlain = isLikely(text, language, /^dose\.take/) && !others.length;
    // "Forgot the one, took the other", "took it at 8 and at 12" are told together.
    const isOfDose = (part: string) =>
      isLikely(part, language, /^dose/) || namesMedicine(part) || readTime(part, language)?.rest === '';
    if (others.some((part) => isOfDose(part.text))) return ability(asked);
    if (!isOwn || isPlain || (isItKnown(said) && !parts.some(({ kind }) => kind === 'name')))
      return ability(said);
    const dose = ability(
      ofDose(
        parts.filter((part) => !others.includes(part)).map((part) => part.text),
        said,
      ),
    );
    if (!dose) return ability(said);
    const rest = others.filter(({ kind, text }) => kind === 'other' || isLikely(text, language, /^water/));
    return rest.length ? andRest(dose, rest.map((part) => part.text).join(', '), said) : dose;

    function andRest(dose: Answer, text: string, said: Said): Answer {
      const next = ability(saidAfter([dose], { ...said, text, written: text, whole: text }));
      if (!next) return dose;
      const { earlier = [], ...first } = dose;
      // What is asked stands last.
      const all = [...earlier, first, ...(next.earlier ?? []), { ...next, earlier: [] }];
      all.sort((a, b) => Number(!!a.metadata?.question) - Number(!!b.metadata?.question));
      return { ...(all.pop() as Answer), earlier: all };
    }
  };

/** The dose in words that nobody mistakes, with its time. */
function ofDose(parts: string[], said: Said): Said {
  const { language } = said;
  const told = parts.join(', ');
  const isClear = isLikely(told, language, /^dose\.take/);
  const times = timeRuns(told, language).map(({ words }) => words);
  const text = isClear ? told : [DOSE_TEXTS[language].told, ...times].join(' ');
  return { ...said, text, written: text, whole: text };
}

/** Who tells of the next dose hasn't said yes to a plan for the last one. */
function withoutPlan(said: Said): Said {
  const [last, ...older] = said.before;
  const isPlan = !!Object(Object(last?.metadata.question).values).medicine;
  return last && isPlan
    ? { ...said, before: [{ ...last, metadata: { ...last.metadata, question: undefined } }, ...older] }
    : said;
}
