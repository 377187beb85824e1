import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useThemeContext } from '@/components/ui/theme';
import { analyzeSegments, type QuillbeamLayout } from '@/domain/chat/quillbeamLayout';
import { mergeEditBlocks, parseContent, type QuillbeamTagSegment } from '@/domain/chat/quillbeamTags';
import { MessageMarkdown } from '../MessageMarkdown';
import { PulsingDots } from '../PulsingDots';
import { EditBlock } from './EditBlock';
import { TagBadge } from './TagBadge';
import { ToolAccordion } from './ToolAccordion';
import { type AnchoredToggle, useAnchoredToggle } from './useAnchoredToggle';

/** A reply of the desktop bot: what it says, what it is doing, and the files that it has changed. */
export function QuillbeamTagsContent({ content }: { content: string }) {
  // Held here, as the tools fold and unfold by themselves while the bot goes on working.
  const accordion = useAnchoredToggle();
  const layout = analyzeSegments(mergeEditBlocks(parseContent(content)));
  return (
    <View style={styles.column}>
      {layout.prefix.map((segment, place) =>
        segment.type === 'tag' && segment.key === 'init' ? (
          <ThinkingIndicator key={keyOf(segment, place)} />
        ) : (
          <Segment key={keyOf(segment, place)} segment={segment} />
        ),
      )}
      <Tools layout={layout} accordion={accordion} />
      {layout.suffix.map((segment, place) => (
        <Segment key={keyOf(segment, place)} segment={segment} />
      ))}
      {layout.isProcessing ? (
        <View style={styles.dots}>
          <PulsingDots />
        </View>
      ) : null}
    </View>
  );
}

interface ToolsProps {
  layout: QuillbeamLayout;
  accordion: AnchoredToggle;
}

/** While the bot works its last tools show; once it answers, all of them fold into one line. */
function Tools({ layout: { toolTags, middleAll, isComplete }, accordion }: ToolsProps) {
  const { t } = useLocalization();
  if (toolTags.length === 0) return null;
  if (isComplete) {
    return (
      <ToolAccordion {...accordion} toolCount={toolTags.length}>
        {middleAll.map((segment, place) => (
          <Segment key={keyOf(segment, place)} segment={segment} />
        ))}
      </ToolAccordion>
    );
  }
  const hidden = toolTags.length - TOOLS_SHOWN;
  return (
    <>
      {hidden > 0 ? (
        <TagBadge tagKey="collapsed" detail={t('chat.quillbeam_tags.more_count', { count: hidden })} />
      ) : null}
      {toolTags.slice(-TOOLS_SHOWN).map(({ key, detail }, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the same tool may be used twice, and none moves.
        <TagBadge key={place} tagKey={key} detail={detail} />
      ))}
    </>
  );
}

function Segment({ segment }: { segment: QuillbeamTagSegment }) {
  if (segment.type === 'edit') return <EditBlock {...segment} />;
  if (segment.type === 'tag') return <TagBadge tagKey={segment.key} detail={segment.detail} />;
  return segment.content.trim() ? <MessageMarkdown text={segment.content} /> : null;
}

function ThinkingIndicator() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  return (
    <View style={styles.thinking}>
      <Text style={[styles.thinkingText, { color: colors.textSecondary }]}>{t('chat.ai_thinking')}</Text>
      <PulsingDots />
    </View>
  );
}

/** Segments are only added at the end while the reply comes. */
const keyOf = ({ type }: QuillbeamTagSegment, place: number) => `${type}-${place}`;

const TOOLS_SHOWN = 5;

const styles = StyleSheet.create({
  column: { gap: 4 },
  dots: { paddingVertical: 4 },
  thinking: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  thinkingText: { flexShrink: 1, fontSize: 13 },
});
