import { useEffect, useState } from 'react';
import { getUserKeywords } from '@/services/chat/chatHistoryApi';

type Keywords = Awaited<ReturnType<typeof getUserKeywords>>;

const ASKED = 20;

/** What the user writes about most, null until it is known. */
export function useUserKeywords(): Keywords | null {
  const [keywords, setKeywords] = useState<Keywords | null>(null);
  useEffect(() => {
    void getUserKeywords(ASKED).then(setKeywords);
  }, []);
  return keywords;
}
