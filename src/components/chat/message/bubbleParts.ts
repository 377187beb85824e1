import type {
  CardVisibility,
  ChatMessageContentState,
  ChatMessageInteraction,
  ChatMessageProps,
} from './types';

/** What the row hands to whatever draws its message. */
export interface BubbleParts {
  message: ChatMessageProps;
  interaction: Pick<
    ChatMessageInteraction,
    'bubbleRef' | 'handlePress' | 'handleLongPress' | 'setPreviewImage'
  >;
  contentState: ChatMessageContentState;
}

export interface VisibleParts extends BubbleParts {
  visibility: CardVisibility;
}
