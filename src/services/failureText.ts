import { isAxiosError, isCancel } from 'axios';
import { i18n } from '@/i18n';
import { isNetworkError } from '@/sync/networkErrors';

/** What a failure says to the user; empty where only libraries have words for it, such as "status code 500". */
export function failureText(error: unknown): string {
  if (isCancel(error)) return '';
  if (isNetworkError(error)) return i18n.t('common.check_network');
  if (isAxiosError<Refusal>(error)) {
    const refusal = error.response?.data?.error;
    return (typeof refusal === 'string' ? refusal : refusal?.message) ?? '';
  }
  return error instanceof Error ? error.message : '';
}

/** Some refusals bear a code, by which screens tell them apart. */
interface Refusal {
  error?: string | { code: string; message: string };
}
