import type { Service } from '../../../core/area';
import { say } from '../answers/say';
import { TASK_TEXTS } from '../answers/taskTexts';
import type { Ability, Answer, Said } from '../assistantTypes';
import { isLeftOver } from '../understanding/leftOver';
import { yesOrNo } from '../understanding/yesOrNo';
import { askedBy, isTakingBack } from './areaMemory';
import { yesAndNo } from './tasks/changeTask';
import { tryOut } from './tryOut';

const AREA = 'whole';

interface Question extends Pick<Said, 'text' | 'written' | 'now' | 'messageId'> {
  area: string;
  /** So many things would have been done. */
  count: number;
}

/**
 * The one check that all abilities pass. What was said may hold more than what was done with it: "delete everything
 * except the dentist", "is that too early?". Then nothing has happened, and a yes is asked for.
 */
export function onlyWhole(service: Service, ability: Ability): Ability {
  const attempt = tryOut(service);

  /** Does it, or else takes it back and asks. */
  function doIf(isMeant: (answers: Answer[]) => boolean, said: Said): Answer | null {
    let kept: Answer[] | null = null;
    const done = attempt(said, (trying) => {
      const answer = ability(trying);
      const all = answer ? [...(answer.earlier ?? []), answer] : [];
      const hasActed = all.some(({ tools }) => tools?.some(({ kind }) => kind === 'write'));
      if (!hasActed || isMeant(all)) return answer;
      kept = all;
      return null;
    });
    return kept ? ask(kept, said) : done;
  }

  return (said) => {
    const asked = askedBy<Question>(AREA, said);
    const answer = yesOrNo(said.text);
    if (asked && answer === false) return { text: TASK_TEXTS[said.language].declined };
    if (asked && answer) {
      const at = said.before.findIndex(({ id }) => id === asked.messageId);
      const before = said.before.slice(Math.max(at, 0) + 1);
      // What came to the list since then isn't what the yes was about.
      return doIf(({ length }) => length <= asked.count, { ...said, ...asked, whole: asked.written, before });
    }
    if (answer !== null || isTakingBack(said)) return ability(said);
    return doIf((all) => all.at(-1)?.isWhole ?? !isLeftOver(said, all.map(toldBy).join('\n')), said);
  };
}

/** Names what it would do by what it would have answered. */
function ask(answers: Answer[], { language, text, written, now, messageId }: Said): Answer {
  const question: Question = { area: AREA, text, written, now, messageId, count: answers.length };
  const told = answers.map((answer) => `> ${toldBy(answer).replaceAll('\n', '\n> ')}`);
  return {
    text: [say(TASK_TEXTS[language].unsure), ...told].join('\n\n') + yesAndNo(language),
    metadata: { question },
  };
}

/** What was done, by name. */
function toldBy({ text, metadata }: Answer): string {
  const [words = ''] = text.split('\n[quick-replies]');
  const lines =
    metadata?.batchTasksResults?.map(({ title }) => say('- {title}', { title: title ?? '' })) ?? [];
  return [words, ...lines].join('\n');
}
