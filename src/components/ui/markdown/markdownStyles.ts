import { Platform, type TextStyle } from 'react-native';
import type { ThemeColors } from '../theme';

/** The look of each element by its name; what a text looks like also holds for the elements within. */
export type MarkdownStyles = Partial<Record<string, TextStyle>>;

/** Behind code and quotes, on every background. */
export const FAINT_GREY = 'rgba(127,127,127,0.12)';
export const MONOSPACE = Platform.select({
  web: 'ui-monospace, Menlo, Consolas, monospace',
  default: 'monospace',
});

const MARKER_WIDTH = 24;

export function createMarkdownStyles(colors: ThemeColors): MarkdownStyles {
  const { text } = colors;
  const rule = { borderBottomWidth: 1, borderColor: colors.card.border };
  const code = { fontFamily: MONOSPACE, fontSize: 14, backgroundColor: FAINT_GREY };
  return {
    body: { color: text, fontSize: 16, lineHeight: 24, fontWeight: '400' },
    heading1: { color: text, fontSize: 24, lineHeight: 32, fontWeight: '700', marginTop: 8, marginBottom: 8 },
    heading2: { color: text, fontSize: 20, lineHeight: 28, fontWeight: '600', marginTop: 8, marginBottom: 6 },
    heading3: { color: text, fontSize: 18, lineHeight: 24, fontWeight: '600', marginTop: 6, marginBottom: 4 },
    heading4: { fontWeight: '600', marginTop: 4, marginBottom: 4 },
    heading5: { fontWeight: '600', marginTop: 4, marginBottom: 4 },
    heading6: { fontWeight: '600', marginTop: 4, marginBottom: 4 },
    paragraph: { color: text, fontSize: 16, lineHeight: 24, marginBottom: 8 },
    textgroup: { includeFontPadding: false },
    strong: { fontWeight: '700' },
    em: { fontStyle: 'italic' },
    s: { textDecorationLine: 'line-through' },
    code_inline: { ...code, borderRadius: 4, paddingHorizontal: 4 },
    code_block: { ...code, borderRadius: 8, padding: 8 },
    fence: { ...code, borderRadius: 8, padding: 8 },
    blockquote: {
      backgroundColor: FAINT_GREY,
      borderLeftWidth: 4,
      borderLeftColor: colors.button.primary,
      fontStyle: 'italic',
      paddingHorizontal: 10,
      paddingVertical: 6,
      marginVertical: 4,
    },
    bullet_list: { marginVertical: 4 },
    ordered_list: { marginVertical: 4 },
    list_item: { fontSize: 16, lineHeight: 24, marginVertical: 2, flexDirection: 'row' },
    list_marker: { minWidth: MARKER_WIDTH, paddingRight: 4 },
    below_marker: { marginLeft: MARKER_WIDTH },
    link: { color: colors.button.primary, textDecorationLine: 'underline' },
    table: {
      borderWidth: 1,
      borderColor: colors.card.border,
      borderRadius: 8,
      marginVertical: 8,
      overflow: 'hidden',
    },
    tr: { flexDirection: 'row' },
    th: { ...rule, backgroundColor: colors.card.background, fontWeight: '600', padding: 8 },
    td: { ...rule, padding: 8 },
    hr: { backgroundColor: colors.card.border, height: 1, marginVertical: 8 },
  };
}
