import { MUTED_BUBBLE_COLORS } from './bubblePalette';
import { adjustColorShade, hexToHSL } from './colorShade';
import { contrastToWhite, readableOver, readableUnderWhite } from './readableFill';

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

test('white text can be read on every colour, and a dark one stays as it is', () => {
  const colors = Object.values(MUTED_BUBBLE_COLORS).flatMap(({ light, dark }) => [light, dark]);
  for (const color of colors) {
    expect(contrastToWhite(readableUnderWhite(color))).toBeGreaterThanOrEqual(4.5);
  }
  expect(readableUnderWhite('#662900')).toBe('#662900');
});

test.each([
  ['#FFA500', '#FFFFFF', 'darker'],
  ['#007AFF', '#1F2937', 'lighter'],
  ['#007AFF', '#FFFFFF', 'darker'],
])('%s on %s is written %s, in the same hue', (color, ground, change) => {
  const ink = readableOver(color, ground);
  expect(Math.round(hexToHSL(ink).h)).toBe(Math.round(hexToHSL(color).h));
  expect(hexToHSL(ink).l < hexToHSL(color).l ? 'darker' : 'lighter').toBe(change);
  expect(readableOver(ink, ground)).toBe(ink);
});
