import { useEffect, useState } from 'react';
import { clock } from '@/platform/clock';
import { type DMUserResult, searchUsers } from '@/services/messages/userApi';

export const LEAST_SEARCHED = 2;
const PAUSE_MS = 300;

export interface UserSearch {
  /** Null while they are looked for. */
  found: DMUserResult[] | null;
}

/** People by what is typed, asked for once the typing pauses. */
export function useUserSearch(text: string): UserSearch {
  const [answer, setAnswer] = useState<{ text: string; found: DMUserResult[] } | null>(null);
  useEffect(() => {
    if (text.length < LEAST_SEARCHED) return;
    let isOld = false;
    const timer = clock.setTimeout(async () => {
      const found = await searchUsers(text).catch(() => []);
      if (!isOld) setAnswer({ text, found });
    }, PAUSE_MS);
    return () => {
      isOld = true;
      clock.clearTimeout(timer);
    };
  }, [text]);
  return { found: answer?.text === text ? answer.found : null };
}
