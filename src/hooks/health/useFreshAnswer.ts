import { useFocusEffect } from 'expo-router';
import { useCallback, useRef, useState } from 'react';

interface FreshAnswer<T> {
  /** The last answer, also while a newer one is on its way or can't be had. */
  value: T | null;
  /** It answers an earlier question, such as one about yesterday. */
  isOld: boolean;
  /** The question has neither been answered nor failed yet. */
  isLoading: boolean;
  refresh(): Promise<void>;
}

/**
 * What the service answers to a question that is asked whenever the screen comes to the front. `ask` stays the same function
 * as long as it asks the same; what comes back for an earlier one is dropped.
 */
export function useFreshAnswer<T>(ask: () => Promise<T>): FreshAnswer<T> {
  type Ask = () => Promise<T>;
  const [answer, setAnswer] = useState<{ ask: Ask; value: T } | null>(null);
  const [settled, setSettled] = useState<{ ask: Ask } | null>(null);
  const question = useRef(0);

  const load = useCallback(async () => {
    question.current += 1;
    const own = question.current;
    try {
      const value = await ask();
      if (own === question.current) setAnswer({ ask, value });
    } catch (error) {
      console.log('[Health] Not loaded:', error instanceof Error ? error.message : error);
    }
    if (own === question.current) setSettled({ ask });
  }, [ask]);

  useFocusEffect(
    useCallback(() => {
      void load();
      return () => {
        question.current += 1;
      };
    }, [load]),
  );
  return {
    value: answer?.value ?? null,
    isOld: answer?.ask !== ask,
    isLoading: settled?.ask !== ask,
    refresh: load,
  };
}
