import { useEffect, useState } from 'react';
import { clock } from '@/platform/clock';
import { type DMUserResult, searchUsers } from '@/services/messages/userApi';

export const LEAST_SEARCHED = 2;
const PAUSE_MS = 300;
const NO_ANSWER = { found: null, error: null };

export interface UserSearch {
  /** Null while they are looked for. */
  found: DMUserResult[] | null;
  /** Why the service didn't say. */
  error: unknown;
  retry: () => void;
}

interface Answer extends Pick<UserSearch, 'found' | 'error'> {
  text: string;
}

/** People by what is typed, asked for once the typing pauses. */
export function useUserSearch(text: string): UserSearch {
  const [answer, setAnswer] = useState<Answer | null>(null);
  const [attempt, setAttempt] = useState(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt asks anew
  useEffect(() => {
    if (text.length < LEAST_SEARCHED) return;
    let isOld = false;
    const tell = (found: DMUserResult[] | null, error: unknown = null) =>
      isOld || setAnswer({ text, found, error });
    const timer = clock.setTimeout(() => {
      searchUsers(text).then(tell, (error: unknown) => tell(null, error ?? new Error()));
    }, PAUSE_MS);
    return () => {
      isOld = true;
      clock.clearTimeout(timer);
    };
  }, [text, attempt]);
  const { found, error } = answer?.text === text ? answer : NO_ANSWER;
  return {
    found,
    error,
    retry() {
      setAnswer(null);
      setAttempt((count) => count + 1);
    },
  };
}
