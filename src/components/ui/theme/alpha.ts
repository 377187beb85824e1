/** A palette colour made translucent: `alpha` is a byte, 0x00 clear to 0xFF solid. */
export function withAlpha(color: string, alpha: number): string {
  return color + alpha.toString(16).padStart(2, '0').toUpperCase();
}
