import { debugLog } from '@/store/shell/debug';

interface Failure {
  message?: unknown;
  response?: { status?: unknown; data?: { error?: unknown; message?: unknown } };
}

/** Turns a failure with notifications into a toast, and into an entry of the debug log. */
export function useNotificationErrors(showError: (title: string, message?: string) => void) {
  return {
    getErrorMessage,
    showDetailedError: (title: string, error: unknown, fallback: string) =>
      showError(title, getErrorMessage(error, fallback)),
    logNotificationDebugError,
  };
}

/** The service's own words come first. */
function getErrorMessage(error: unknown, fallback: string): string {
  if (typeof error === 'string') return error;
  const { message, response } = (error ?? {}) as Failure;
  const texts = [response?.data?.error, response?.data?.message, message];
  return texts.flatMap((text) => (typeof text === 'string' ? text.trim() : '')).find(Boolean) ?? fallback;
}

function logNotificationDebugError(stage: string, error: unknown, extra: object = {}): void {
  const { message, response } = (error ?? {}) as Failure;
  debugLog('Notifications', `${stage} failed`, {
    stage,
    error: getErrorMessage(error, 'Unknown notification error'),
    message,
    status: response?.status,
    replyError: response?.data?.error,
    replyMessage: response?.data?.message,
    ...extra,
  });
}
