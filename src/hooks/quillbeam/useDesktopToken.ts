import { useCallback, useEffect, useState } from 'react';
import { useOneAtATime } from '@/hooks/shell/useOneAtATime';
import { quillbeamApi } from '@/services/quillbeam/quillbeamApi';
import { readStoredToken } from '@/services/quillbeam/storedToken';
import { onServiceRecovered } from '@/services/reachability';
import { useQuillbeamStore } from '@/store/quillbeam/quillbeam';

/** Whether the user has a token for the desktop bot; null as long as neither the device nor the service has said. */
export function useDesktopToken() {
  const savedToken = useQuillbeamStore((state) => state.savedToken);
  const [answer, setAnswer] = useState<boolean | null>(null);
  const [error, setError] = useState<unknown>(null);
  const [attempt, setAttempt] = useState(0);
  const [isGenerating, begin] = useOneAtATime();
  const retry = useCallback(() => {
    setError(null);
    setAttempt((count) => count + 1);
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt asks anew
  useEffect(() => {
    if (savedToken) return;
    const { saveToken } = useQuillbeamStore.getState();
    const stored = readStoredToken();
    if (stored) {
      saveToken(stored);
      return;
    }
    let isOver = false;
    const ask = async () => {
      const hasToken = await quillbeamApi.hasDesktopToken();
      const token = hasToken ? await quillbeamApi.getDesktopToken().catch(() => null) : null;
      if (isOver) return;
      if (token) saveToken(token);
      setAnswer(hasToken);
    };
    ask().catch((failure: unknown) => {
      if (!isOver) setError(failure ?? new Error());
    });
    return () => {
      isOver = true;
    };
  }, [savedToken, attempt]);
  useEffect(() => (error ? onServiceRecovered(retry) : undefined), [error, retry]);

  return {
    hasToken: savedToken ? true : answer,
    /** Why the service didn't say. A new token in place of one that it knows would end the desktop's link. */
    error: savedToken ? null : error,
    retry,
    isGenerating,
    generateToken: (show: (token: string) => void): Promise<void> =>
      begin(async () => {
        const token = await quillbeamApi.generateUserToken();
        useQuillbeamStore.getState().saveToken(token);
        show(token);
      }),
  };
}
