/** Decides when React draws; comes without types. */
declare module 'scheduler' {
  /** How often a second React lets the page draw while it works itself; 0 leaves that to React. */
  export function unstable_forceFrameRate(framesEachSecond: number): void;
}
