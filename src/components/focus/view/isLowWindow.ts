/** A turned phone, which has room beside the clock but not above it. */
export const isLowWindow = ({ width, height }: { width: number; height: number }): boolean =>
  width > height && height < 600;
