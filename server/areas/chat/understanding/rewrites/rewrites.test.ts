import assert from 'node:assert/strict';
import { test } from 'node:test';
import { inDigits } from '../inDigits';
import { type ChatLanguage, languageOf } from '../languageOf';
import { rewritesIn } from '.';
import { SAID_BY_ALL } from './all';

const LANGUAGES: ChatLanguage[] = ['en', 'de', 'fr', 'es', 'it', 'vi', 'ja', 'ko', 'zh'];

test('each rewrite changes the sentences that it is for, as those before it leave them', () => {
  const idle = LANGUAGES.flatMap((language) => {
    const rewrites = rewritesIn(language);
    return rewrites.flatMap(([said, plain, ...sentences], at) =>
      sentences.filter((sentence) => {
        const isOwn =
          at < rewrites.length - SAID_BY_ALL.length || languageOf(sentence, language) === language;
        const reached = rewrites
          .slice(0, at)
          .reduce((all, [before, after]) => all.replace(before, after), inDigits(sentence, language));
        return isOwn && reached.replace(said, plain) === reached;
      }),
    );
  });
  assert.deepEqual(idle, []);
});
