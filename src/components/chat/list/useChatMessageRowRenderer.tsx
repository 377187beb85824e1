import type { ChatMessageRecord } from '@/domain/chat/chatMessage';
import { isLiveProcess } from '@/domain/chat/liveProcess';
import { lastingKey } from '@/services/chat/rows';
import type { ChatListRow, RewriteTargets } from '@/services/chat/screenTypes';
import { ChatMessage } from '../message/ChatMessage';
import { DateDivider, TimeDivider } from './dividers';
import { TypingIndicator } from './TypingIndicator';
import type { RowOptions } from './types';
import type { MessageLookup } from './useChatRows';
import { VoiceSessionCard } from './VoiceSessionCard';

export interface RendererOptions extends RowOptions {
  messageLookup: MessageLookup;
  rewriteTargets?: RewriteTargets;
  /** Shows the messages of a voice call. */
  onOpenCall: (messageKeys: string[]) => void;
}

/** The function that draws one row of a chat. */
export function useChatMessageRowRenderer({
  messageLookup,
  rewriteTargets,
  onOpenCall,
  showAvatar = true,
  showTypingText = true,
  isStreaming = false,
  currentUserAvatarUrl,
  currentUsername,
  ...shared
}: RendererOptions) {
  const typing = <TypingIndicator showAvatar={showAvatar} showText={showTypingText} />;

  const renderMessage = (key: string, message: ChatMessageRecord) => {
    const { content, isUser, metadata, _isStreaming: isComing = false, _status = 'sent' } = message;
    const isLive = isLiveProcess(metadata?.liveProcess);
    if (isComing && !content.trim() && !(isStreaming && isLive)) return isStreaming ? typing : null;
    return (
      <ChatMessage
        {...shared}
        rowKey={lastingKey(message)}
        content={content}
        isUser={isUser}
        timestamp={message.timestamp}
        metadata={isComing && isLive && !isStreaming ? { ...metadata, liveProcess: undefined } : metadata}
        images={message.images}
        // Until a reply is whole the service has nothing that could be quoted, rated or deleted.
        messageId={isComing ? undefined : message._tempId || message.id}
        onQuoteMessage={isComing ? undefined : shared.onQuoteMessage}
        // What the other person was told can't be taken back.
        onDeleteMessage={shared.isDMMode && _status !== 'failed' ? undefined : shared.onDeleteMessage}
        messageStatus={_status}
        canRetry={message._canRetry ?? false}
        isRetrying={_status === 'sending' && (message._retryCount ?? 0) > 0}
        showAvatar={showAvatar}
        userAvatarUrl={message.userAvatarUrl || currentUserAvatarUrl}
        username={message.username || currentUsername}
        canRegenerate={rewriteTargets?.regenerateKey === key}
        canEdit={rewriteTargets?.editKey === key}
      />
    );
  };

  return (row: ChatListRow) => {
    switch (row.type) {
      case 'typing':
        return typing;
      case 'divider':
        return <DateDivider date={row.date} time={row.time} />;
      case 'time':
        return <TimeDivider date={row.date} />;
      case 'voice-session': {
        const messages = row.voiceSessionKeys.flatMap((key) => messageLookup.get(key) ?? []);
        return (
          <VoiceSessionCard
            messages={messages}
            sessionId={row.voiceSessionId}
            showAvatar={showAvatar}
            chatStyle={shared.chatStyle}
            userAvatarUrl={currentUserAvatarUrl}
            username={currentUsername}
            onPress={() => onOpenCall(row.voiceSessionKeys)}
            onDelete={
              shared.onDeleteMessage &&
              (() => {
                for (const { _tempId, id } of messages) shared.onDeleteMessage?.(_tempId || id);
              })
            }
          />
        );
      }
      case 'message': {
        const message = messageLookup.get(row.messageKey);
        return message ? renderMessage(row.messageKey, message) : null;
      }
    }
  };
}
