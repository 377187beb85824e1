import type { TestServer } from '../../server/testServer';
import type { TellFault } from './playground';
import { TYPED_TEXTS } from './typedTexts';

const MISTAKES = [
  /\b(undefined|NaN|Invalid Date|Infinity)\b/,
  /\[object \w+\]/,
  /\{\{\w+\}\}/,
  // A text key that no language has.
  /^[a-z]+(_[a-z0-9]+)*(\.[a-z0-9]+(_[a-z0-9]+)*)+$/i,
];
const NAMES = /\.(example|com|org|test|md|jpe?g|png)$/i;

/** Whether a shown text comes from a mistake; what the user typed may look as it likes. */
export function isBadText(text: string): boolean {
  const own = TYPED_TEXTS.filter((typed) => typed.length > 3).reduce(
    (rest, typed) => rest.replaceAll(typed, ''),
    text,
  );
  return MISTAKES.some((mistake) => mistake.test(own)) && !NAMES.test(own);
}

/**
 * The app must ask for nothing that makes no sense, and the service answer whatever it is asked; by 503 it says that it
 * hasn't been given something, such as rooms for calls.
 */
export const isBadStatus = (status: number): boolean => status === 400 || (status >= 500 && status !== 503);

/** How an answer is told that should never come. */
export const aboutAnswer = (method: string, url: string, status: number, text: string): string =>
  `${method} ${new URL(url).pathname} → ${status} ${text.slice(0, 300)}`;

/** What the app itself has reported to the service, such as the error of a screen that failed. */
export async function tellReported(server: TestServer, tellFault: TellFault): Promise<void> {
  const { body } = await server.ask('GET', '/test/client-errors');
  for (const { source, message, context } of body) {
    tellFault('reported', `${source}: ${message} ${context?.slice(0, 1200) ?? ''}`);
  }
}
