import { groceryIn } from './groceryWords';
import { BUT_NONE, PHRASES, SHOP, type StockCommand, THERE } from './householdWords';
import type { ChatLanguage } from './languageOf';
import { meaningsOf } from './meaningOf';
import { plainWords } from './plainWords';
import { withoutArticle } from './thingsIn';
import { partsOfPhrase } from './withoutAccents';

export interface HouseholdCommand {
  /** "Lasts" tells no more than how long a thing is good. */
  command: StockCommand | 'weather' | 'lasts';
  /** The words for the things. */
  what: string;
  /** Where they are put, if somebody says so. */
  place?: string;
}

/** What people say of their food, their supplies and the weather. */
export function hearHouseholdCommand(text: string, own: ChatLanguage): HouseholdCommand | null {
  // How long a thing is good may be said last.
  const [, plain = '', goodUntil = ''] = /^(.*?)\s*([\ue000-\uf8ff])?$/su.exec(plainWords(text)) ?? [];
  for (const [command, phrase] of PHRASES) {
    const heard = partsOfPhrase(phrase, plain);
    if (!heard) continue;
    const { what = '', place } = heard;
    const things = withoutArticle(what.replace(SHOP, '').replace(BUT_NONE, '').trim());
    // "I got" may be followed by anything: "… back from the shop, with milk".
    if (command === 'put' && !place && !groceryIn(things.split(/[,，、]/)[0] ?? '')) continue;
    return { command, what: things + goodUntil, place };
  }
  const thing = withoutArticle(plain.replace(THERE, ''));
  if (goodUntil && groceryIn(thing)) return { command: 'lasts', what: thing + goodUntil };
  return meaningsOf(plain, own)[0] === 'weather.ask' ? { command: 'weather', what: plain } : null;
}
