import assert from 'node:assert/strict';
import { test } from 'node:test';
import { keywordsOf } from './keywords';

test('in every language the keywords are what somebody writes about, not how', () => {
  for (const [text, subjects] of [
    ['I already feel badly behind, four papers are still full of mistakes instead', 'mistakes papers'],
    [
      'Ich habe eigentlich schon wieder vergessen, die Steuererklärung endlich fertig zu machen',
      'steuererklärung',
    ],
    ['Je suis vraiment déjà trop en retard pour mon déménagement', 'déménagement retard'],
    ['Todavía tengo que preparar la mudanza antes del viernes', 'mudanza preparar'],
    ['Ho quasi sempre troppo poco tempo per il trasloco', 'trasloco'],
    ['我觉得现在已经没有时间学习钢琴', '学习 钢琴'],
    ['オーストラリア旅行の予定をもっと早く確認したい', 'オーストラリア 旅行'],
  ] as const) {
    const found = keywordsOf([text]).map(({ keyword }) => keyword);
    assert.deepEqual(found.sort(), subjects.split(' ').sort(), text);
  }
});
