import { readFileSync } from 'node:fs';
import { TextDecoder } from 'node:util';
import { prepareZXingModule, readBarcodes } from 'zxing-wasm/reader';
import { qrPath } from './qrPath';

beforeAll(() => {
  Object.assign(globalThis, { TextDecoder }); // the phone's knows no UTF-16, in which the reader hands texts over
  const wasm = readFileSync(require.resolve('zxing-wasm/reader/zxing_reader.wasm'));
  prepareZXingModule({ overrides: { wasmBinary: new Uint8Array(wasm).buffer } });
});

test.each([
  ['an address', 'https://corvanta.app/invite/K7QX2M'],
  ['a pairing', JSON.stringify({ type: 'quillbeam-pair', sessionId: 'a'.repeat(64) })],
  ['letters of all kinds', 'Überraschung für 小明 🎁'],
])('a reader finds %s in the code', async (_, text) => {
  const found = await readBarcodes(drawn(qrPath(text)), { formats: ['QRCode'] });
  expect(found.map((code) => code.text)).toEqual([text]);
});

/** The outline as a picture, four pixels a square, on a light ground. */
function drawn({ path, size }: ReturnType<typeof qrPath>) {
  const width = (size + 8) * 4;
  const data = new Uint8ClampedArray(width * width * 4).fill(255);
  for (const [, x, y, length] of path.matchAll(/M(\d+) (\d+)h(\d+)/g)) {
    for (let row = 0; row < 4; row++) {
      const start = ((Number(y) + 4) * 4 + row) * width + (Number(x) + 4) * 4;
      for (let pixel = start; pixel < start + Number(length) * 4; pixel++) data.set([0, 0, 0], pixel * 4);
    }
  }
  return { data, width, height: width, colorSpace: 'srgb' } as ImageData;
}
