import { suspectOutage } from '@/services/reachability';
import { getApiUrl, initApiUrl, switchToNextFallback } from './apiLines';

let isSearching = false;

/**
 * Whether there is another line to try after one gave no answer; one that another request has moved on to already
 * counts.
 */
export function leaveLine(baseURL: string): boolean {
  if (getApiUrl() !== baseURL || switchToNextFallback()) return true;
  suspectOutage();
  // The last line may never work for this user: look for the best one, once for all that fail here.
  if (!isSearching) {
    isSearching = true;
    void initApiUrl(true).finally(() => {
      isSearching = false;
    });
  }
  return false;
}
