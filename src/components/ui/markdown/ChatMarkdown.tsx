import { memo, useMemo } from 'react';
import { View } from 'react-native';
import { type ChatMarkdownConfig, renderMarkdown } from './chatMarkdownConfig';

interface Props {
  /** As `preprocessMarkdown` gives it. */
  children: string;
  config: ChatMarkdownConfig;
}

/** A message's text with its headings, lists, tables, code and formulas. */
export const ChatMarkdown = memo(function ChatMarkdown({ children, config }: Props) {
  return <View>{useMemo(() => renderMarkdown(config, children), [config, children])}</View>;
});
