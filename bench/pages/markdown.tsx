import { useLayoutEffect, useState } from 'react';
import { flushSync } from 'react-dom';
import { ScrollView, Text } from 'react-native';
import { ChatMarkdown, getChatMarkdownConfig } from '@/components/ui/markdown';
import { useThemeContext } from '@/components/ui/theme';

export type Shown = { text: string; isPlain?: boolean } | null;

/** Shows a reply as Markdown or as it was written, whenever the page's `show` is called. */
export default function MarkdownPage() {
  const { colors } = useThemeContext();
  const [shown, setShown] = useState<Shown>(null);
  const config = getChatMarkdownConfig(colors);
  useLayoutEffect(() => {
    const page = { show: (next: Shown) => flushSync(() => setShown(next)), parses: 0 };
    const { markdownIt } = config;
    const parse = markdownIt.parse.bind(markdownIt);
    markdownIt.parse = (text, env) => {
      page.parses += 1;
      return parse(text, env);
    };
    Object.assign(window, { markdownPage: page });
  }, [config]);
  return (
    <ScrollView contentContainerStyle={{ padding: 16 }}>
      {shown?.isPlain ? (
        <Text selectable style={{ fontSize: 16, lineHeight: 24, color: colors.text }}>
          {shown.text}
        </Text>
      ) : null}
      {shown && !shown.isPlain ? <ChatMarkdown config={config}>{shown.text}</ChatMarkdown> : null}
    </ScrollView>
  );
}
