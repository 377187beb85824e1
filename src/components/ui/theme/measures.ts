import { Dimensions } from 'react-native';

/** Free space between and inside things; most rows and cards need no other. */
export const SPACE = { xs: 4, s: 8, m: 12, l: 16, xl: 24, xxl: 32 } as const;

export const RADIUS = { button: 10, small: 14, card: 16, paper: 20, dialog: 28, pill: 999 } as const;

export const TEXT_SIZE = { tiny: 12, small: 13, body: 15, field: 16, title: 18, large: 20 } as const;

/** For headings that are to look like a printed page. */
export const SERIF_FONT = 'serif';

/** The least height of anything a finger has to hit. */
export const TOUCH_HEIGHT = 44;

/** Of a screen's header, below the phone's status bar. */
export const HEADER_HEIGHT = 56;

/** Free space between the content and the sides of the screen. */
export const SCREEN_EDGE = 16;

/** For controls at the edge of a card or list, which would cut off a mark of keyboard focus around them. */
export const FOCUS_INSIDE = { outlineOffset: -2 } as const;

/** The size of a text that has one line and no room to spare: a little less where the screen is narrow. */
export function oneLineSize(normal: number, narrow: number): number {
  return Dimensions.get('window').width < 360 ? narrow : normal;
}
