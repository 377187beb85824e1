import { memo, useEffect, useMemo } from 'react';
import { type ChatMarkdownConfig, keepTree, renderMarkdown } from './chatMarkdownConfig';

/** A text that stood for so long is no step of one that is still being written. */
const READ_AFTER_MS = 500;

interface Props {
  /** As `preprocessMarkdown` gives it. */
  children: string;
  config: ChatMarkdownConfig;
}

/** A message's text with its headings, lists, tables, code and formulas. */
export const ChatMarkdown = memo(function ChatMarkdown({ children: text, config }: Props) {
  const tree = useMemo(() => renderMarkdown(config, text), [config, text]);
  useEffect(() => {
    const shownAt = Date.now();
    return () => {
      // Whoever scrolls back finds it as it was.
      if (Date.now() - shownAt > READ_AFTER_MS) keepTree(config, text, tree);
    };
  }, [config, text, tree]);
  return tree;
});
