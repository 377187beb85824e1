/**
 * `ChatMarkdown` draws Markdown, for other areas' texts too: `getChatMarkdownConfig` gives it the chat's looks,
 * `createMarkdownConfig` others. A text takes the chat's marks out by `preprocessMarkdown`. While a reply unrolls,
 * `domain/markdown/wholeMarks` and `closeMarks` see to it that no half-written mark shows. `LightMarkdown` is for what
 * the assistant writes down by itself.
 */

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
export { LightMarkdown } from './LightMarkdown';
export type { RenderRule } from './markdownRenderer';
export { createRules } from './markdownRules';
export { createMarkdownStyles, FAINT_GREY, type MarkdownStyles } from './markdownStyles';
export { createMathRenderRules } from './mathRules';
