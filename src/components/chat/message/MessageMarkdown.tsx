import { ChatMarkdown, getChatMarkdownConfig, preprocessMarkdown } from '@/components/ui/markdown';
import { useThemeContext } from '@/components/ui/theme';

/** What the assistant writes. */
export function MessageMarkdown({ text }: { text: string }) {
  const { colors } = useThemeContext();
  return <ChatMarkdown config={getChatMarkdownConfig(colors)}>{preprocessMarkdown(text)}</ChatMarkdown>;
}
