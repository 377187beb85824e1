import type { Service } from '../../../core/area';
import { say } from '../../chat/answers/say';
import { type ChatLanguage, languageOf } from '../../chat/understanding/languageOf';
import { kindOf } from './kindOf';
import { STEP_TEXTS } from './stepTexts';

type BreakdownMode = 'auto' | 'complex' | 'atomic';

/**
 * The steps of a task, by what its title is about; there is no language model here. For somebody who can't get started
 * it is a first one of five minutes, and no more than the will to begin.
 */
export function breakDown(title: string, mode: BreakdownMode, language: ChatLanguage) {
  const { steps, start, tips, done } = STEP_TEXTS[language];
  const kind = steps[kindOf(title)];
  const own = mode === 'atomic' ? [kind[0], ...start] : kind;
  return {
    steps: own,
    tip: tips[title.length % tips.length] ?? '',
    message: say(done, { title, count: own.length }),
  };
}

/** The language of somebody's app; where that isn't known, the one in which they write. */
export function languageReader({ db }: Pick<Service, 'db'>) {
  const find = db
    .prepare<[string], string | null>('SELECT preferred_language FROM profiles WHERE user_id = ?')
    .pluck();
  return (userId: string, title: string): ChatLanguage => {
    const own = find.get(userId);
    return own && own in STEP_TEXTS ? (own as ChatLanguage) : languageOf(title, null);
  };
}
