import { useEffect, useState } from 'react';
import { type ChatHistoryItem, toHistoryItem } from '@/domain/chat/messageHistory';
import { getChatHistory } from '@/services/chat/chatHistoryApi';

interface HistoryFilters {
  /** "all" for any. */
  category: string;
  search: string;
  keyword: string | null;
}

interface Answer {
  /** The question. */
  to: string;
  items: ChatHistoryItem[];
  /** What the service has looked for in their texts. */
  search: string;
  hasFailed: boolean;
}

const MOST_MESSAGES = 500;

/**
 * The messages that the service finds by these filters. Without any it is only asked when `isMissing`, and there is no
 * answer. The last answer stays until the next one is there.
 */
export function useHistoryQuery({ category, search, keyword }: HistoryFilters, isMissing: boolean) {
  const isOn = isMissing || category !== 'all' || search !== '' || keyword !== null;
  const [answer, setAnswer] = useState<Answer | null>(null);
  const [attempt, setAttempt] = useState(0);
  const question = JSON.stringify([category, search, keyword, attempt]);

  useEffect(() => {
    if (!isOn) return setAnswer(null);
    let isLatest = true;
    const take = (items: ChatHistoryItem[], hasFailed = false) => {
      if (isLatest) setAnswer({ to: question, items, search, hasFailed });
    };
    getChatHistory(1, MOST_MESSAGES, { category, search, keyword: keyword ?? undefined }).then(
      ({ messages }) => take(messages.map(toHistoryItem)),
      (error: unknown) => {
        console.log('[ChatHistoryList] Failed to fetch from server:', (error as Error)?.message);
        take([], true);
      },
    );
    return () => {
      isLatest = false;
    };
  }, [isOn, question, category, search, keyword]);

  return {
    answer: isOn ? answer : null,
    isAsking: isOn && answer?.to !== question,
    retry: () => setAttempt(attempt + 1),
  };
}
