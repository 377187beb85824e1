import { startTransition, useEffect, useState } from 'react';
import { afterInteractions } from '@/platform/afterInteractions';

/** Whether the app has had rest since this was drawn first: the first frame does without what nobody sees in it. */
export function useOnceIdle(): boolean {
  const [isIdle, setIsIdle] = useState(false);
  useEffect(() => afterInteractions(() => startTransition(() => setIsIdle(true))), []);
  return isIdle;
}
