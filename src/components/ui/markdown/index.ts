export { createMarkdownItInstance } from '@/domain/markdown/markdownParser';
export { preprocessMarkdown } from '@/domain/markdown/preprocessMarkdown';
export { ChatMarkdown } from './ChatMarkdown';
export { CodeBlock } from './CodeBlock';
export { type ChatMarkdownConfig, getChatMarkdownConfig, renderMarkdown } from './chatMarkdownConfig';
export { loadFormulas } from './loadFormulas';
export { createMarkdownStyles, type MarkdownStyles } from './markdownStyles';
export { createMathRenderRules } from './mathRules';
