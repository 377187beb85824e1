import type { ChatMessageMetadata } from '@/domain/chat/chatMetadata';
import type { CardHandlers, CardVisibility } from './types';

interface PreviewCardsSectionProps {
  /** Absent while the reply streams. */
  messageId?: string;
  metadata?: ChatMessageMetadata;
  visibility: CardVisibility;
  handlers: CardHandlers;
}

/** The cards of what the assistant did, always in this order. */
export function PreviewCardsSection(_: PreviewCardsSectionProps) {
  return null;
}
