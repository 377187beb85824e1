/** Darkens a colour below 50 and lightens it above; hue and saturation stay. */
export function adjustColorShade(hex: string, shade: number): string {
  const { h, s, l } = hexToHSL(hex);
  const change = (shade - 50) / 50;
  const lightness = l + (change < 0 ? change * (l - DARKEST) : change * (LIGHTEST - l));
  return hslToHex(h, s, Math.min(LIGHTEST, Math.max(DARKEST, lightness)));
}

/** Degrees and percent. */
export function hexToHSL(hex: string): { h: number; s: number; l: number } {
  const [r = 0, g = 0, b = 0] = [1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16) / 255);
  const [max, min] = [Math.max(r, g, b), Math.min(r, g, b)];
  const l = (max + min) / 2;
  const range = max - min;
  if (range === 0) return { h: 0, s: 0, l: l * 100 };
  const s = range / (l > 0.5 ? 2 - max - min : max + min);
  const turn =
    max === r ? (g - b) / range + (g < b ? 6 : 0) : max === g ? (b - r) / range + 2 : (r - g) / range + 4;
  return { h: turn * 60, s: s * 100, l: l * 100 };
}

export function hslToHex(h: number, s: number, l: number): string {
  const lightness = l / 100;
  const reach = (s / 100) * Math.min(lightness, 1 - lightness);
  const channel = (offset: number) => {
    const k = (offset + h / 30) % 12;
    const value = lightness - reach * Math.max(Math.min(k - 3, 9 - k, 1), -1);
    return Math.round(255 * value)
      .toString(16)
      .padStart(2, '0');
  };
  return `#${channel(0)}${channel(8)}${channel(4)}`;
}

/** Percent of lightness: the text on a bubble stays readable. */
const DARKEST = 20;
const LIGHTEST = 85;
