import { MUTED_BUBBLE_COLORS } from './bubblePalette';
import { adjustColorShade } from './colorShade';

test.each([
  ['#FF6600', 0, '#662900'],
  ['#FF6600', 25, '#b34700'],
  ['#FF6600', 75, '#ff9c59'],
  ['#FF6600', 100, '#ffd1b3'],
  ['#9A9A9A', 0, '#333333'],
  ['#9A9A9A', 100, '#d9d9d9'],
  ['#FF6600', 400, '#ffd1b3'],
])('%s at shade %d is %s', (color, shade, expected) => {
  expect(adjustColorShade(color, shade)).toBe(expected);
});

test('the middle shade is the colour itself', () => {
  const colors = Object.values(MUTED_BUBBLE_COLORS).flatMap(({ light, dark }) => [light, dark]);
  expect(colors.map((color) => adjustColorShade(color, 50))).toEqual(
    colors.map((color) => color.toLowerCase()),
  );
});
