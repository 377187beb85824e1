/*
 * Renders sample texts through the chat's markdown pipeline, in bubbles on the chat background.
 * The first text can be written out again piece by piece, as a streamed answer would come: a timer
 * moves a position forward, and the part up to it is closed with closeMarks before it is rendered.
 * The other bubbles get their text whole.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChatMarkdown, getChatMarkdownConfig, preprocessMarkdown } from '@/components/ui/markdown';
import { getChatBackground, type ThemeColors, useThemeContext } from '@/components/ui/theme';
import { nextRevealEnd, REVEAL_TICK_MS } from '@/domain/chat/textReveal';
import { closeMarks } from '@/domain/markdown/closeMarks';
import { Caption, SampleGroup, SampleRow, ShowButton } from '../Sample';

export function MarkdownSamples() {
  const { colors, currentTheme } = useThemeContext();
  const [written, writeAgain] = useWriting(WEEK);
  // For a coloured bubble, text and primary turn white. The button object is spread as well,
  // because replacing it outright would drop its other colours.
  const onColor = { ...colors, text: '#FFFFFF', button: { ...colors.button, primary: '#FFFFFF' } };
  return (
    <SampleGroup title="Markdown" from="@/components/ui/markdown">
      <SampleRow>
        <ShowButton text="Write it again" selected={written !== WEEK} onPress={writeAgain} />
      </SampleRow>
      <View
        style={[
          styles.chat,
          { backgroundColor: getChatBackground(currentTheme === 'dark', colors.background) },
        ]}
      >
        <Caption text="Of the assistant" />
        <Bubble text={written} colors={colors} color={colors.card.background} />
        <Bubble text={MATHEMATICS} colors={colors} color={colors.card.background} />
        <Caption text="On a colour" />
        <Bubble text={SHORT} colors={onColor} color={colors.chatBubble.user} isOwn />
      </View>
    </SampleGroup>
  );
}

/** A text as a chat shows it while it comes, and what begins anew. */
function useWriting(text: string): [string, () => void] {
  // come is how much of the text has arrived, shown how much of it is displayed. Both begin at the
  // full length, so nothing is animated until the returned function sets them to 0.
  const [{ shown }, setProgress] = useState({ come: text.length, shown: text.length });
  const isWriting = shown < text.length;
  // Depends on isWriting and not on the progress, so one timer lasts for the whole run instead of
  // being set up anew at each tick. Pressing the button in the middle of a run sets the progress
  // back while the same timer goes on.
  useEffect(() => {
    if (!isWriting) return;
    // Each tick lets 8 more characters arrive, and nextRevealEnd decides how far to show them.
    // Once come passes the end, shown jumps to the full length, which ends the run. With a text of
    // 20 characters come goes 8, 16, 24, and the third tick finishes.
    const go = (last: { come: number; shown: number }) => {
      const come = last.come + 8;
      return {
        come,
        shown: come > text.length ? text.length : nextRevealEnd(text.slice(0, come), last.shown),
      };
    };
    const timer = setInterval(() => setProgress(go), REVEAL_TICK_MS);
    // Runs when the text is complete, when it changes and on unmount, so no timer outlives its
    // run.
    return () => clearInterval(timer);
  }, [isWriting, text]);
  // A cut can fall inside a pair of marks such as **good**, so the partial text goes through
  // closeMarks. The finished text is returned untouched, which is why the button can compare it
  // with WEEK.
  return [isWriting ? closeMarks(text.slice(0, shown)) : text, () => setProgress({ come: 0, shown: 0 })];
}

interface BubbleProps {
  text: string;
  colors: ThemeColors;
  color: string;
  isOwn?: boolean;
}

/**
 * The own style comes last in the array, so its right alignment and narrower width win over those
 * of bubble.
 */
function Bubble({ text, colors, color, isOwn }: BubbleProps) {
  return (
    <View style={[styles.bubble, { backgroundColor: color }, isOwn && styles.own]}>
      <ChatMarkdown config={getChatMarkdownConfig(colors)}>{preprocessMarkdown(text)}</ChatMarkdown>
    </View>
  );
}

const WEEK = `# Your week

It was a **good** one, *really*. Use \`Ctrl+K\` to search, or read the [user guide](https://example.com/guide). It costs $5, not $10.

## Numbers

| Day | Focus time | What you worked on | How it felt |
|---|---|---|---|
| Mon | 2 h | Tax papers and the long letter | heavy, then light |
| Tue | 45 min | 写作和阅读 | calm |

### Steps

1. Rest
2. Plan
   - one thing
   - no more
3. Begin with the letter that waits since Monday, and leave the rest for tomorrow
- [x] basil
- [ ] mint

> Small steps count.

\`\`\`json title
{"done": true, "note": "a line that is far too long to fit into one chat bubble"}
\`\`\`

\`\`\`
no language
\`\`\`

---

第一段中文文字。

第二段中文文字，**「重要」**です。

$$E = mc^2$$

![A lake in the morning](https://example.com/lake.jpg)

That's all.`;

/**
 * String.raw keeps the backslashes of the formulas. In a plain template, \frac would begin with a
 * form feed and \neq with a line break.
 */
const MATHEMATICS = String.raw`A quadratic $ax^2 + bx + c = 0$ with $a \neq 0$ has the solutions

$$x = \frac{-b \pm \sqrt{b^2 - 4ac}}{2a}$$

and \(\sum_{i=1}^{n} i = \frac{n(n+1)}{2}\) sums up to $n$.`;

const SHORT = `See you at **six**, at [the old station](https://example.com).

1. Bread
2. Cheese

> Don't forget the \`keys\`!`;

const styles = StyleSheet.create({
  chat: { padding: 12, gap: 12 },
  bubble: {
    alignSelf: 'flex-start',
    maxWidth: '85%',
    borderRadius: 20,
    paddingHorizontal: 14,
    paddingVertical: 10,
  },
  own: { alignSelf: 'flex-end', maxWidth: '75%' },
});
