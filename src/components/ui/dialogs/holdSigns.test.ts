import { holdSigns } from './holdSigns';

test('a line breaks between words, never between a word and its sign', () => {
  const lines = holdSigns('Supprimer « Le café » ?\n\nAttention : irréversible !').split(/[ \n]+/);
  expect(lines).toEqual([
    'Supprimer',
    '«\u00a0Le',
    'café\u00a0»\u00a0?',
    'Attention\u00a0:',
    'irréversible\u00a0!',
  ]);
});
