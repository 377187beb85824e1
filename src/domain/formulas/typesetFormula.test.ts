import { loadFormulas } from './loadFormulas';

let typesetFormula: Awaited<ReturnType<typeof loadFormulas>>['typesetFormula'];
beforeAll(async () => {
  ({ typesetFormula } = await loadFormulas());
});

test.each([
  'E = mc^2',
  '\\frac{-b \\pm \\sqrt{b^2 - 4ac}}{2a}',
  '\\left\\{ \\begin{matrix} 1 \\\\ 2 \\\\ 3 \\\\ 4 \\\\ 5 \\end{matrix} \\right.',
  '\\overline{AB} \\xrightarrow{\\text{a long way}} \\underbrace{a + b + c}_{2}',
  '\\boxed{\\begin{array}{c|c} a & b \\\\ \\hline c & d \\end{array}}',
  '\\mathbb{R} \\mathcal{L} \\mathscr{F} \\boldsymbol{x} \\tag{1}',
])('%s is drawn within its box', (source) => {
  const [{ outline, width, top, bottom } = { outline: '', width: 0, top: 0, bottom: 0 }] =
    typesetFormula(source, true) ?? [];
  const values = outline.match(/-?\d+/g)?.map(Number) ?? [];
  const [across, down] = [0, 1].map((axis) => values.filter((_, index) => index % 2 === axis));
  // Letters may lean a little over the edge.
  expect(Math.min(...(across ?? []))).toBeGreaterThan(-50);
  expect(Math.max(...(across ?? []))).toBeLessThan(width + 50);
  expect(Math.min(...(down ?? []))).toBeGreaterThan(top - 50);
  expect(Math.max(...(down ?? []))).toBeLessThan(bottom + 50);
  expect(Math.max(...(across ?? []))).toBeGreaterThan(0.8 * width);
  expect(Math.max(...(down ?? [])) - Math.min(...(down ?? []))).toBeGreaterThan(0.8 * (bottom - top));
});

test('a formula in a line can break, keeps words that the font lacks, and is nothing when it is no TeX', () => {
  const pieces = typesetFormula('a + b = \\text{多少}', false) ?? [];
  expect(pieces.map(({ gap }) => gap > 0)).toEqual([true, true, false]);
  expect(pieces.at(-1)?.words.map(({ text }) => text)).toEqual(['多少']);
  expect(typesetFormula('\\frac{a}{', false)).toBeNull();
  expect(typesetFormula('\\unknown{a}', false)).toBeNull();
});
