/** On a field of 16 × 18, for a bubble's right side. */
export const TAIL_OUTLINE =
  'M8 0C8 7 9.5 12.5 15 17.2Q16 18 14.6 18C11.5 18 8 16 5 16.4C3.4 16.6 2.2 17.2 0.8 17.6L0.8 8Z';
