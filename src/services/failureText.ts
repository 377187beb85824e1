import { i18n } from '@/i18n';
import { isNetworkError } from '@/sync/networkErrors';

/** What a failure says to the user: the service's own words, or the app's where libraries speak of "Network Error". */
export function failureText(error: unknown): string {
  if (isNetworkError(error)) return i18n.t('common.check_network');
  return error instanceof Error ? error.message : '';
}
