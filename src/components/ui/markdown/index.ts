export { createMarkdownItInstance } from '@/domain/markdown/markdownParser';
export { preprocessMarkdown } from '@/domain/markdown/preprocessMarkdown';
export { ChatMarkdown } from './ChatMarkdown';
export { CodeBlock } from './CodeBlock';
export {
  type ChatMarkdownConfig,
  createMarkdownConfig,
  getChatMarkdownConfig,
  renderMarkdown,
} from './chatMarkdownConfig';
export type { RenderRule, RenderRules } from './markdownRenderer';
export { createRules } from './markdownRules';
export { createMarkdownStyles, FAINT_GREY, type MarkdownStyles } from './markdownStyles';
export { createMathRenderRules } from './mathRules';
