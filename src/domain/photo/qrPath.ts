import { toQR } from 'toqr';

/**
 * The dark squares of a text's QR code, as one outline for an SVG path. A square is one unit wide and the code `size`
 * units; readers want about four units of a light ground around it.
 */
export function qrPath(text: string): { path: string; size: number } {
  const squares = toQR(text);
  const size = Math.sqrt(squares.length);
  let path = '';
  for (let y = 0; y < size; y++) {
    for (let x = 0; x < size; x++) {
      const from = x;
      while (x < size && squares[y * size + x]) x++;
      if (x > from) path += `M${from} ${y}h${x - from}v1h${from - x}z`;
    }
  }
  return { path, size };
}
