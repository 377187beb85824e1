import { View } from 'react-native';
import { getCardVisibility, hasAnyCard } from '@/domain/chat/cardVisibility';
import { isLiveProcess, isProcessTrace } from '@/domain/chat/liveProcess';
import type { BubbleParts } from './bubbleParts';
import { bubbleWidth, processWidth } from './bubbleWidths';
import { LiveProcessList } from './process/LiveProcessList';
import { ProcessTraceSummary } from './process/ProcessTraceSummary';
import { QuoteBox } from './QuoteBox';
import { SingleBubble } from './SingleBubble';
import { StackedBubbles } from './StackedBubbles';
import { styles } from './styles';
import { UserPictures } from './UserPictures';

/** One message: its bubble or bubbles, what the assistant did for it above, and what it answers below. */
export function ChatMessageBubble(parts: BubbleParts) {
  const { message, contentState } = parts;
  const { isUser, metadata, images = [], rowKey, chatStyle = 'main' } = message;
  const visibility = getCardVisibility(isUser, metadata);
  const hasCard = hasAnyCard(visibility);
  // A reply that begins with a mark has no text yet.
  const hasText = contentState.isQuillbeamMessage || contentState.previewPlainContent !== '';
  const live = !isUser && isLiveProcess(metadata?.liveProcess) ? metadata.liveProcess : null;
  const trace = !isUser && !live && isProcessTrace(metadata?.process) ? metadata.process : null;
  const hasProcess = !!(live || trace);

  const shape = { isUser, chatStyle, hasCard, hasProcess, isMultiLine: contentState.isMultiLine };
  const width = bubbleWidth(shape);
  const isOnlyProcess = !!live && !hasText && images.length === 0 && !hasCard;
  const hasUserPictures = isUser && images.length > 0;
  const bubble = isOnlyProcess ? null : contentState.stackedBlocks ? (
    <StackedBubbles {...parts} visibility={visibility} isInColumn={hasProcess} />
  ) : hasUserPictures ? (
    <UserPictures {...parts} visibility={visibility} width={width} />
  ) : (
    <SingleBubble {...parts} visibility={visibility} width={width} />
  );

  const quote = metadata?.quotedMessage;
  const quoted = quote?.text ? (
    <View style={[styles.quotedColumn, isUser ? styles.quotedColumnUser : styles.quotedColumnAI]}>
      <View style={[styles.quotedBubbleRow, isUser ? styles.userContainer : styles.aiContainer]}>
        {bubble}
      </View>
      <QuoteBox quote={quote} />
    </View>
  ) : (
    bubble
  );
  const column = [styles.processColumn, processWidth(shape, !!contentState.stackedBlocks)];
  return (
    // It is always there, or a reply would be drawn anew when its process has ended.
    <View style={hasProcess ? column : styles.noColumn}>
      {hasProcess ? (
        <View style={styles.processSlot}>
          {live ? <LiveProcessList live={live} hasText={hasText} /> : null}
          {trace ? <ProcessTraceSummary rowKey={rowKey} process={trace} /> : null}
        </View>
      ) : null}
      {quoted}
    </View>
  );
}
