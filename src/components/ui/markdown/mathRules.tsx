import { Text } from 'react-native';
import type { RenderRules } from './markdownRenderer';

/** How formulas are drawn, in a text of this colour. */
export function createMathRenderRules(textColor: string): RenderRules {
  return {
    math_inline: ({ content }) => <Text style={{ color: textColor }}>{content}</Text>,
    math_block: ({ content }) => <Text style={{ color: textColor }}>{content}</Text>,
  };
}
