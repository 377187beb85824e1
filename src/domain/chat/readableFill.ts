import { hexToHSL, hslToHex } from './colorShade';

/** A colour under white text, darkened as far as the text needs; hue and saturation stay. */
export function readableUnderWhite(hex: string): string {
  const { h, s, l } = hexToHSL(hex);
  let fill = hex;
  for (let lightness = l; contrastToWhite(fill) < LEAST_CONTRAST; lightness -= 1) {
    fill = hslToHex(h, s, lightness);
  }
  return fill;
}

/** Of 21 for black; what texts of usual size need for people who don't see well. */
const LEAST_CONTRAST = 4.5;

export function contrastToWhite(hex: string): number {
  const [red = 0, green = 0, blue = 0] = [1, 3, 5].map((at) => {
    const share = Number.parseInt(hex.slice(at, at + 2), 16) / 255;
    return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
  });
  return 1.05 / (0.2126 * red + 0.7152 * green + 0.0722 * blue + 0.05);
}
