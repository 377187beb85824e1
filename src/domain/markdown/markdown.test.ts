import { nextRevealEnd } from '../chat/textReveal';
import { isCjkHeavy } from './cjkText';
import { closeMarks } from './closeMarks';
import { getColumnWidths } from './columnWidths';
import { createMarkdownItInstance } from './markdownParser';
import { type MarkdownNode, parseMarkdown } from './markdownTree';
import { preprocessMarkdown } from './preprocessMarkdown';

const parser = createMarkdownItInstance();
const parse = (text: string) => parseMarkdown(parser, preprocessMarkdown(text));

/** An element in short: "strong(word)". */
const outline = ({ type, content, children, attributes }: MarkdownNode): string => {
  if (type === 'text') return content;
  if (type === 'softbreak' || type === 'hardbreak') return '/';
  const address = attributes.href ?? attributes.src ?? attributes.checked;
  const inner = children.length ? children.map(outline).join('') : content.trim();
  return `${type}${address === undefined ? '' : `<${address}>`}(${inner})`;
};
const outlines = (text: string) => parse(text).map(outline).join(' ');

test.each([
  // Formulas and money.
  ['It costs $5, not $10.', 'paragraph(It costs $5, not $10.)'],
  ['5$ or 6$, US$5 or US$6, $20/$30, $5 (or 6$)', 'paragraph(5$ or 6$, US$5 or US$6, $20/$30, $5 (or 6$))'],
  ['so $x^2$ and \\(a\\).', 'paragraph(so math_inline(x^2) and math_inline(a).)'],
  ['$3 \\times 4$, $n$', 'paragraph(math_inline(3 \\times 4), math_inline(n))'],
  ['$$E = mc^2$$', 'math_block(E = mc^2)'],
  ['as\n$$\na\n+ b\n$$\nsays', 'paragraph(as) math_block(a\n+ b) paragraph(says)'],
  ['\\[x\\] so', 'paragraph(math_block(x)textgroup( so))'],
  ['`$x$` and \\$y$', 'paragraph(code_inline($x$) and $y$)'],
  // What would run or load something.
  [
    '[a](javascript:alert(1)) <b onclick="x">b</b>',
    'paragraph([a](javascript:alert(1)) <b onclick="x">b</b>)',
  ],
  ['[a](JaVaScRiPt:x) [b](data:text/html,x)', 'paragraph([a](JaVaScRiPt:x) [b](data:text/html,x))'],
  ['README.md at https://a.b/c.', 'paragraph(README.md at link<https://a.b/c>(https://a.b/c).)'],
  // What people write that the standard would read otherwise.
  ['Steps:\n-', 'paragraph(Steps:/-)'],
  ['Numbers\n---\nmore', 'paragraph(Numbers) hr() paragraph(more)'],
  ['これは**「重要」**です', 'paragraph(これはstrong(「重要」)です)'],
  ['a<br>b', 'paragraph(a/b)'],
  ['see\n![lake](https://a.b/c.png)', 'paragraph(textgroup(see)image<https://a.b/c.png>(lake))'],
  ['- [X] a\n- [ ] b', 'bullet_list(list_item<true>(paragraph(a))list_item<false>(paragraph(b)))'],
  // Marks of the chat, and what only looks like marks.
  ['[reply_mode=stacked]\n[message]One.[/message]', 'paragraph(One.)'],
  ['[text] Let me see.\n[text](https://a.b)', 'paragraph(Let me see./link<https://a.b>(text))'],
  ['*Prices may vary', 'paragraph(*Prices may vary)'],
  ['```js\nlet **a', 'fence(let **a)'],
])('%j is read as %j', (text, expected) => {
  expect(outlines(text)).toBe(expected);
});

const REPLY = `# Your week

It was a **good** one, *really*. Use \`Ctrl+K\`, or read the [user guide](https://example.com/guide). $5, not $10.

Here is what counts:
- a **first** thing
- [x] done
1. one
2. two

| Day | Focus time |
|---|:---:|
| Mon | 2 h |

> Small steps, with $ax^2 + c$ and \\(b\\).

\`\`\`json title
{"done": true}
\`\`\`

---

$$
E = mc^2
$$

![lake](https://example.com/lake.png)

That is **all**.`;

test.each([
  ['so **bol', 'so **bol**'],
  ['*a* and **b *c `d', '*a* and **b *c `d`***'],
  ['2*3 and snake_ca', '2*3 and snake_ca'],
  ['**a**\n- *b ', '**a**\n- *b* '],
  ['| **a | *b', '| **a | *b*'],
  ['これは**「重要」**です', 'これは**「重要」**です'],
  ['***a** b', '***a** b*'],
  ['~~a `*` b', '~~a `*` b~~'],
  ['```\n**a', '```\n**a'],
])('%j is closed as %j while it is written', (text, closed) => {
  expect(closeMarks(text)).toBe(closed);
});

test.each([1, 3, 7, 20, 90])(
  'a reply that comes in pieces of %i characters never shows half a mark',
  (size) => {
    let shown = 0;
    for (let come = size; shown < REPLY.length; come += size) {
      const arrived = REPLY.slice(0, come);
      const end = come >= REPLY.length + 40 * size ? REPLY.length : nextRevealEnd(arrived, shown);
      expect(end).toBeGreaterThanOrEqual(shown);
      shown = end;
      const text = closeMarks(REPLY.slice(0, shown));
      const drawn = outlines(text);
      // Read in one go, it is the same.
      outlines('');
      expect(outlines(text)).toBe(drawn);
      expect(drawn).not.toMatch(/\*|`|\]\(|\$\$|\$a|\\\(|\||-{2}|^#|\/(?:-|\d|#|>)|!\[|\[x/m);
    }
  },
);

test('a formula shows as a whole, but one that is never closed does not hold the reply back', () => {
  expect(nextRevealEnd('$$a + b', 0)).toBe(0);
  expect(nextRevealEnd(`$$${'a + b '.repeat(200)}`, 0)).toBeGreaterThan(100);
});

test('what nobody writes by hand stays as it came, so that drawing it holds nobody up', () => {
  const formulas = outlines('$x$ '.repeat(5000));
  expect(formulas.match(/math_inline/g)).toHaveLength(200);
  expect(formulas).toMatch(/\$x\$ \$x\$/);
  const start = performance.now();
  const long = outlines(`**Bold**\n\n${'\\[\n'.repeat(30_000)}**end**`);
  expect(long).toMatch(/^paragraph\(strong\(Bold\)\).*\*\*end\*\*\)$/s);
  expect(performance.now() - start).toBeLessThan(10_000);
});

test('while a text grows, its links find their addresses wherever these stand', () => {
  const pieces = ['See [one][1].', 'More.', '[1]: https://a.b', 'See [two][1].', 'See [three][1].'];
  const drawn = pieces.map((_, last) => outlines(pieces.slice(0, last + 1).join('\n\n')));
  const links = ['one', 'two', 'three'].map((word) => `paragraph(See link<https://a.b>(${word}).)`);
  expect(drawn[1]).toBe('paragraph(See [one][1].) paragraph(More.)');
  expect(drawn[2]).toBe(`${links[0]} paragraph(More.)`);
  expect(drawn[4]).toBe(`${links[0]} paragraph(More.) ${links[1]} ${links[2]}`);
});

test('a column is as wide as its widest cell needs, and a text with Chinese signs is told by their number', () => {
  const cells = ['', 'Lorem', 'Lorem ipsu', '**写作**和阅', '写'.repeat(30)];
  const [table] = parse(`|${cells.join('|')}|\n|-|-|-|-|-|\n|a|b|c|d|e|`);
  expect(table && getColumnWidths(table)).toEqual([64, 64, 103, 86, 240]);
  expect(['中文abc', '中文ab', 'ab', '12'].map((text) => parse(text).map(isCjkHeavy))).toEqual([
    [false],
    [true],
    [false],
    [false],
  ]);
});
