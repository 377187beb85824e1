import assert from 'node:assert/strict';
import { test } from 'node:test';
import { yesOrNo } from './yesOrNo';

test('a yes or no is heard as people type it, and not in what says more', () => {
  const cases: [string, boolean | null][] = [
    ['no', false],
    ['No thanks!', false],
    ['non merci', false],
    ['no, gracias', false],
    ['no physio this week', null],
    ['non ho finito', null],
    ['yes please', true],
    ['👍🏽', true],
    ['passt', true],
    ['ㅇㅇ', true],
    ['pas besoin', false],
    ['boah nein', false],
    ['uf, no', false],
    ['mais non !', false],
    ['えー、いいえ', false],
    ['에이 아니', false],
    ["that's not a subscription", false],
    ['yeah log it', true],
    ['jetzt nicht', false],
    ['yeah i guess so', true],
    ['von mir aus', true],
    ['je veux bien', true],
    ['non non', false],
    ['👎', false],
    ['yeeees', true],
    ['yeahh', true],
    ['nooo!', false],
    ['y', true],
    ['n.', false],
    ['ㅇ', true],
    ['네네네', true],
    // A button
    ['不用，只是说说', false],
    ['ahora no', false],
    ['go to the gym', null],
    ['dopo cena', null],
    ['no, put it on friday and remind me an hour before', null],
  ];
  for (const [text, answer] of cases) assert.equal(yesOrNo(text), answer, text);
});
