import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import type { MarkdownStyles } from './markdownStyles';

/** How an element at one place among the others looks: as a text, with what it takes over from them, and as a box. */
export class MarkdownScope {
  readonly text: TextStyle;
  /** The text without the box. */
  readonly letters: TextStyle;
  readonly box: ViewStyle;
  /** Only what it has of its own, for a text within another. */
  readonly own: TextStyle;
  private readonly inner = new Map<string, MarkdownScope>();

  constructor(
    private readonly styles: MarkdownStyles,
    own: TextStyle = {},
    private readonly inherited: TextStyle = {},
  ) {
    const [ofText, ofBox] = split(own);
    this.inherited = { ...inherited, ...ofText };
    this.text = registered({ ...this.inherited, ...ofBox });
    this.letters = registered(this.inherited);
    this.box = registered(ofBox) as ViewStyle;
    this.own = registered(own);
  }

  /** Of an element within; an element at an edge keeps no distance there, as nothing follows. */
  of(name: string, edges: { first?: boolean; last?: boolean } = {}): MarkdownScope {
    const key = `${name}${edges.first ? '^' : ''}${edges.last ? '$' : ''}`;
    let scope = this.inner.get(key);
    if (!scope) {
      const own = {
        ...this.styles[name],
        ...(edges.first && { marginTop: 0 }),
        ...(edges.last && { marginBottom: 0 }),
      };
      scope = new MarkdownScope(this.styles, own, this.inherited);
      this.inner.set(key, scope);
    }
    return scope;
  }
}

/** In a browser, registered styles are shared classes; others are written out at every element. */
const registered = (style: TextStyle): TextStyle => StyleSheet.create({ only: style }).only;

const TEXT_ONLY =
  /^(color|font|letterSpacing|lineHeight|text|includeFontPadding|userSelect|writingDirection|verticalAlign)/;

function split(style: TextStyle): [TextStyle, TextStyle] {
  const entries = Object.entries(style);
  return [
    Object.fromEntries(entries.filter(([name]) => TEXT_ONLY.test(name))),
    Object.fromEntries(entries.filter(([name]) => !TEXT_ONLY.test(name))),
  ];
}
