import {
  type ChatMarkdownConfig,
  createMarkdownConfig,
  createMarkdownStyles,
  createRules,
  type MarkdownStyles,
} from '@/components/ui/markdown';
import type { ThemeColors } from '@/components/ui/theme';

const configs = new Map<ThemeColors, ChatMarkdownConfig>();

/** How a task's description is drawn; made once for each palette. */
export function descriptionMarkdown(colors: ThemeColors): ChatMarkdownConfig {
  const known = configs.get(colors);
  if (known) return known;
  const { textSecondary, background, card, button } = colors;
  const styles = {
    ...createMarkdownStyles(colors),
    ...createDescriptionMarkdownStyles(textSecondary, background, card.border, button.primary),
  };
  const config = createMarkdownConfig(createRules({ ...colors, text: textSecondary }), styles);
  configs.set(colors, config);
  return config;
}

export function createDescriptionMarkdownStyles(
  color: string,
  code: string,
  rule: string,
  accent: string,
): MarkdownStyles {
  const words = { color, fontSize: 15, lineHeight: 22 };
  const block = {
    color,
    backgroundColor: code,
    fontFamily: 'monospace',
    fontSize: 13,
    padding: 8,
    borderRadius: 8,
    marginVertical: 4,
  };
  return {
    body: words,
    paragraph: { ...words, marginTop: 0, marginBottom: 22 },
    heading1: { color, fontSize: 20, fontWeight: '700', marginTop: 8, marginBottom: 4 },
    heading2: { color, fontSize: 18, fontWeight: '600', marginTop: 6, marginBottom: 4 },
    heading3: { color, fontSize: 16, fontWeight: '600', marginTop: 4, marginBottom: 4 },
    strong: { color, fontWeight: '700' },
    em: { color, fontStyle: 'italic' },
    code_inline: {
      color,
      backgroundColor: code,
      fontFamily: 'monospace',
      fontSize: 13,
      paddingHorizontal: 4,
      paddingVertical: 2,
      borderRadius: 4,
    },
    code_block: block,
    fence: block,
    blockquote: {
      backgroundColor: code,
      borderLeftWidth: 3,
      borderLeftColor: accent,
      paddingLeft: 10,
      paddingVertical: 6,
      marginVertical: 4,
      fontStyle: 'italic',
    },
    list_item: { ...words, marginVertical: 2, flexDirection: 'row' },
    bullet_list: { marginVertical: 4 },
    ordered_list: { marginVertical: 4 },
    link: { color: accent, textDecorationLine: 'underline' },
    hr: { height: 1, backgroundColor: rule, marginVertical: 8 },
  };
}
