import { guessExtension } from './imageType';
import { clamp, clampPinch, doubleTapShift } from './zoom';

test.each([
  ['in the middle', { x: 200, y: 400 }, { x: 0, y: 0 }],
  ['in a corner, as far as the picture goes', { x: 0, y: 0 }, { x: 300, y: 600 }],
  ['between them', { x: 250, y: 300 }, { x: -75, y: 150 }],
])('a double tap %s stays under the finger', (_, tap, shift) => {
  expect(doubleTapShift(tap, { width: 400, height: 800 })).toEqual(shift);
});

test('a zoomed picture neither leaves the page nor grows without end', () => {
  expect([500, -500, 120].map((x) => clamp(x, 2, 400))).toEqual([200, -200, 120]);
  expect(clamp(30, 0.9, 400)).toBeCloseTo(0);
  expect([0.2, 1.7, 5].map(clampPinch)).toEqual([0.8, 1.7, 4]);
});

test.each([
  ['https://files/photo.JPEG?size=2.png', 'jpg'],
  ['https://files/photo.heic', 'heic'],
  ['https://files/photo.png/large', 'jpg'],
  ['file:///cache/camera.webp', 'webp'],
])('the address %s leads to a picture of the kind %s', (url, extension) => {
  expect(guessExtension(url)).toBe(extension);
});
