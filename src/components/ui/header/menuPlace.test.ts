import { menuPlace } from './menuPlace';

const base = {
  trigger: { x: 320, y: 60, width: 40, height: 40 },
  windowWidth: 390,
  topInset: 24,
  position: 'right',
  verticalPosition: 'below',
  entries: 3,
  hasHeader: false,
} as const;

test.each([
  ['hangs under its trigger, the arrow at its middle', {}, { top: 106, side: 30, arrow: 12 }],
  [
    'keeps off the side of the window',
    { trigger: { ...base.trigger, x: 346 } },
    { top: 106, side: 12, arrow: 12 },
  ],
  ['keeps below the header', { trigger: { ...base.trigger, y: 0 } }, { top: 74, side: 30, arrow: 12 }],
  [
    'stands above its trigger by its expected height',
    { verticalPosition: 'above', hasHeader: true, trigger: { ...base.trigger, y: 500 } },
    { top: 292, side: 30, arrow: 12 },
  ],
  ['can be aligned to the left', { position: 'left' }, { top: 106, side: 320, arrow: 12 }],
] as const)('a menu %s', (_case, change, place) => {
  expect(menuPlace({ ...base, ...change })).toEqual(place);
});
