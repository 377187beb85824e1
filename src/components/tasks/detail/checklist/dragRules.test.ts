import { landingOf, placeUnder, shiftOf } from './dragRules';

const equal = [48, 48, 48];
const uneven = [48, 120, 48];

test.each([
  ['down by two', equal, 0, 100, 2, 96, [0, -48, -48]],
  ['up by one', equal, 2, -60, 1, -48, [0, 48, 0]],
  ['not at all', equal, 1, 0, 1, 0, [0, 0, 0]],
  ['far beyond the end', equal, 0, 900, 2, 96, [0, -48, -48]],
  ['below a higher one', uneven, 0, 60, 1, 120, [0, -48, 0]],
  ['above a higher one', uneven, 2, -80, 1, -120, [0, 48, 0]],
])(
  'a row that is dragged %s lands where the others make room',
  (_case, heights, from, dragged, to, landing, shifts) => {
    expect(placeUnder(heights, from, dragged)).toBe(to);
    expect(landingOf(heights, from, to)).toBe(landing);
    expect(heights.map((_, place) => (place === from ? 0 : shiftOf(place, heights, from, to)))).toEqual(
      shifts,
    );
  },
);
