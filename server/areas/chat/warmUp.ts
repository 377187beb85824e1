import { setImmediate as nextTurn } from 'node:timers/promises';
import { EXAMPLES } from './understanding/examples';
import { type ChatLanguage, knownWords } from './understanding/languageOf';
import { learnMore } from './understanding/meaningOf';
import { topicOf } from './understanding/topicOf';
import { wishesOf } from './understanding/wishesOf';

const SENTENCE = 'Call mum tomorrow at 8, and buy milk';

/** Else the first message in a language would wait for all of it. In small pieces, so that nobody else waits, either. */
export async function warmUp(languages = Object.keys(EXAMPLES) as ChatLanguage[]): Promise<void> {
  for (const language of languages) {
    // First, as the others ask for all that is learnt.
    while (learnMore(language)) await nextTurn();
    await nextTurn();
    knownWords(language);
    // Each makes its patterns at its first sentence in a language.
    for (const hear of [topicOf, wishesOf]) {
      await nextTurn();
      hear(SENTENCE, language);
    }
  }
}
