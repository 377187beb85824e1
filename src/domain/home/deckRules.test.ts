import { cardSizeIn, isThrown } from './cardSize';
import { energyOf, litSegments } from './energy';

test.each([
  [0, 'low', 0],
  [9, 'low', 1],
  [30, 'medium', 2],
  [50, 'medium', 3],
  [60, 'high', 3],
  [70, 'high', 4],
  [100, 'high', 5],
])('an energy of %i is %s and lights %i segments', (level, band, lit) => {
  expect([energyOf(level).band, litSegments(level).filter(Boolean).length]).toEqual([band, lit]);
});

test.each([
  [390, 844, 47, 34, true, 348.67],
  [390, 844, 47, 34, false, 350],
  [360, 640, 24, 0, false, 290.67],
  [320, 480, 0, 0, true, 200],
])('on %i × %i with insets %i and %i the card fits', (width, height, top, bottom, hasBar, expected) => {
  const { cardWidth, cardHeight } = cardSizeIn({ width, height, top, bottom }, hasBar);
  expect(cardWidth).toBeCloseTo(expected, 2);
  expect(cardHeight).toBeCloseTo(expected * 1.5, 1);
});

test('a card flies as soon as it was pulled far enough, in any direction', () => {
  expect([isThrown(0, -100, 400), isThrown(60, 60, 400), isThrown(100, 0, 500)]).toEqual([
    true,
    false,
    false,
  ]);
});
