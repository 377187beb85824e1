import { clampTranslation, cropRect, fitFactor } from './crop';

const FRAME = 400;
const LANDSCAPE = { width: 1000, height: 800 };

test.each([
  ['the middle at rest', LANDSCAPE, 1, [0, 0], [100, 0, 800]],
  ['the middle of a tall picture', { width: 800, height: 1000 }, 1, [0, 0], [0, 100, 800]],
  ['half of it at double zoom', LANDSCAPE, 2, [0, 0], [300, 200, 400]],
  ['the left edge once the picture moved right', LANDSCAPE, 1, [50, 0], [0, 0, 800]],
  ['nothing beyond an edge', LANDSCAPE, 1, [500, 90], [0, 0, 800]],
  ['a small picture whole', { width: 3, height: 3 }, 1, [0, 0], [0, 0, 3]],
])('the frame shows %s', (_, picture, scale, [x = 0, y = 0], [originX, originY, side]) => {
  expect(cropRect(picture, FRAME, scale, { x, y })).toEqual({ originX, originY, width: side, height: side });
});

test('a square at the far edge stays inside the picture, however it is rounded', () => {
  const picture = { width: 1001, height: 667 };
  for (let scale = 1; scale <= 4; scale += 0.01) {
    const { originX, originY, width } = cropRect(picture, FRAME, scale, { x: -9999, y: -9999 });
    expect(originX + width).toBeLessThanOrEqual(picture.width);
    expect(originY + width).toBeLessThanOrEqual(picture.height);
  }
});

test.each([
  ['at rest only along the longer side', 1, [90, 90], [50, 0]],
  ['both ways once zoomed', 2, [-400, 150], [-300, 150]],
  ['no further than the edges', 2, [0, 999], [0, 200]],
])('the picture moves %s', (_, scale, [x = 0, y = 0], [toX, toY]) => {
  const factor = fitFactor(LANDSCAPE, FRAME);
  const display = { width: LANDSCAPE.width * factor, height: LANDSCAPE.height * factor };
  const { x: shownX, y: shownY } = clampTranslation({ x, y }, scale, display, FRAME);
  expect([shownX, shownY]).toEqual([toX, toY]);
});
