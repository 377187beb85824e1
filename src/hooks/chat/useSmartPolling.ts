import { useIsFocused } from 'expo-router';
import { useEffect, useState } from 'react';
import { createSmartPolling } from '@/sync/chat/smartPolling';

/** The polling of the chat screen that calls it, which runs while that is in front. */
export function useSmartPolling() {
  const isFocused = useIsFocused();
  const [polling] = useState(createSmartPolling);
  useEffect(() => (isFocused ? polling.run() : undefined), [isFocused, polling]);
  return polling;
}
