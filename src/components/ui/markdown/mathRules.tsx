import { BlockFormula, InlineFormula } from './Formula';
import type { RenderRule, RenderRules } from './markdownRenderer';

/** How formulas are drawn, in a text of this colour. */
export function createMathRenderRules(textColor: string): RenderRules {
  const block: RenderRule = ({ content }, { scope }) => (
    <BlockFormula source={content.trim()} color={textColor} fontSize={scope.text.fontSize ?? 16} />
  );
  return {
    math_inline: ({ content }, { scope }) => (
      <InlineFormula source={content.trim()} color={textColor} fontSize={scope.text.fontSize ?? 16} />
    ),
    math_block: block,
  };
}
