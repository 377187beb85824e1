import { useState } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import type { ChatMessageRecord } from '@/domain/chat/chatMessage';
import { clock } from '@/platform/clock';

/** What the assistant has said in the main conversation before anything was written there. */
export function useGreetingMessage(): ChatMessageRecord[] {
  const { t } = useLocalization();
  const [timestamp] = useState(() => new Date(clock.now()));
  return [{ id: 'initial-1', content: t('chat.initial_message'), isUser: false, timestamp }];
}
