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
  private readonly inner = new Map<string, Map<TextStyle, MarkdownScope>>();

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

  /** Of an element within, with what its place adds to the look of its kind: always the same object for one place. */
  of(name: string, place: TextStyle = NOWHERE): MarkdownScope {
    const known = this.inner.get(name)?.get(place);
    if (known) return known;
    const scope = new MarkdownScope(this.styles, { ...this.styles[name], ...place }, this.inherited);
    this.inner.set(name, new Map(this.inner.get(name)).set(place, scope));
    return scope;
  }
}

const NOWHERE = {};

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
