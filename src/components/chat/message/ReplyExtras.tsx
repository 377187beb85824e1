import type { VisibleParts } from './bubbleParts';
import { PreviewCardsSection } from './PreviewCardsSection';
import { QuickReplies } from './QuickReplies';
import { useCardHandlers } from './useCardHandlers';

/** Below what the assistant says: the cards of what it did, and the answers that it offers. */
export function ReplyExtras({ message, contentState, visibility }: VisibleParts) {
  const { metadata, rowKey, disableCardNavigation, onQuickReply } = message;
  const handlers = useCardHandlers(metadata, message, { disableNavigation: disableCardNavigation });
  return (
    <>
      <PreviewCardsSection key={rowKey} metadata={metadata} visibility={visibility} handlers={handlers} />
      {onQuickReply ? <QuickReplies replies={contentState.quickReplies} onPress={onQuickReply} /> : null}
    </>
  );
}
