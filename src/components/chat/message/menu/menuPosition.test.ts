import { fitEntries, getMenuPosition } from './menuPosition';

const phone = { width: 392, height: 840, fontScale: 1 };

test.each([
  ['near the left edge', { x: 10, y: 500, width: 80, height: 40 }, 4, [12, 30, 240, true]],
  ['near the right edge', { x: 300, y: 500, width: 80, height: 40 }, 4, [140, 192, 240, true]],
  ['high on the screen', { x: 96, y: 280, width: 200, height: 40 }, 4, [76, 112, 240, false]],
  [
    'with more entries than the window holds',
    { x: 96, y: 500, width: 200, height: 40 },
    8,
    [12, 176, 368, true],
  ],
])('a menu beside a bubble %s points at its middle where it can', (_, bubble, entries, expected) => {
  const { left, arrowLeft, width, arrowDown } = getMenuPosition(bubble, entries, phone);
  expect([left, arrowLeft, width, arrowDown]).toEqual(expected);
});

const german = ['Kopieren', 'Text auswählen', 'Zitieren', 'Favorit', 'Bewerten', 'Neu erzeugen', 'Löschen'];
const french = ['Copier', 'Sélectionner le texte', 'Citer', 'Ajouter aux favoris', 'Noter', 'Supprimer'];

test.each([
  ['of short words', ['复制', '选择文字', '引用', '删除'], phone, 1],
  ['of long words', german, phone, 2],
  ['of long words on a narrow phone', german, { ...phone, width: 320 }, 2],
  ['of long words in large letters', french, { ...phone, width: 320, fontScale: 2 }, 3],
])('a menu %s has room for each', (_, labels, window, rows) => {
  const bubble = { x: 20, y: 500, width: 200, height: 40 };
  const position = getMenuPosition(bubble, labels.length, window);
  const fitted = fitEntries(position, labels, window);
  expect(fitted.rows).toBe(rows);
  expect(fitted.left).toBeGreaterThanOrEqual(12);
  expect(fitted.left + fitted.width).toBeLessThanOrEqual(window.width - 12);
  expect(fitted.left + fitted.arrowLeft + 8).toBe(120);
});
