/** The width of the column with the hours. */
export const HOUR_AXIS = 48;

/** A minute is one point high. */
export const HOUR_HEIGHT = 60;
