/** All glasses are drawn in a box of this size. */
export const [GLASS_WIDTH, GLASS_HEIGHT] = [58, 102];

/** The outline of a cup, which also holds its water. */
export interface GlassShape {
  path: string;
  /** Where the water stands when it is full and when it is empty. */
  top: number;
  bottom: number;
  rim?: string;
  handle?: string;
  cap?: { x: number; y: number; w: number; h: number; color: string };
}

export const SHAPE_TUMBLER: GlassShape = {
  path: 'M7,2 L51,2 L46,94 Q45,100 38,100 L20,100 Q13,100 12,94 Z',
  top: 2,
  bottom: 100,
  rim: 'M9,2 L49,2',
};

export interface CupPreset {
  key: 'sip' | 'glass' | 'mug' | 'bottle';
  ml: number;
  /** How full it is before it is poured. */
  frac: number;
  shape: GlassShape;
}

export const CUP_PRESETS: readonly CupPreset[] = [
  {
    key: 'sip',
    ml: 150,
    frac: 0.6,
    shape: {
      path: 'M7,28 L51,28 L47,92 Q46,98 39,98 L19,98 Q12,98 11,92 Z',
      top: 28,
      bottom: 98,
      rim: 'M9,28 L49,28',
    },
  },
  { key: 'glass', ml: 250, frac: 0.7, shape: SHAPE_TUMBLER },
  {
    key: 'mug',
    ml: 500,
    frac: 0.78,
    shape: {
      path: 'M9,12 L45,12 L45,96 Q45,100 41,100 L13,100 Q9,100 9,96 Z',
      top: 12,
      bottom: 100,
      rim: 'M10,12 L44,12',
      handle: 'M45,28 Q57,31 57,50 Q57,69 45,72',
    },
  },
  {
    key: 'bottle',
    ml: 750,
    frac: 0.88,
    shape: {
      path: 'M21,13 L37,13 L37,20 Q49,25 49,36 L49,94 Q49,100 43,100 L15,100 Q9,100 9,94 L9,36 Q9,25 21,20 Z',
      top: 26,
      bottom: 100,
      cap: { x: 21, y: 3, w: 16, h: 9, color: '#7CB342' },
    },
  },
];

/** The water's colour at its surface and at the bottom. */
export const SURFACE_COLOR = '#B7DEF8';
export const WATER_COLOR = '#93CDF2';
