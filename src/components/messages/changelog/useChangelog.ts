/*
 * Loads the release notes for the current language and stores the answer with the language it was
 * asked for. A failure is stored as an answer whose text is null, which sets it apart from having
 * no answer yet.
 */
import { useEffect, useState } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { getChangelogContent } from '@/i18n/changelogs';

/** The release notes in the user's language; null until they are there. */
export function useChangelog(): { text: string | null; hasFailed: boolean; retry: () => void } {
  const { locale } = useLocalization();
  const [attempt, setAttempt] = useState(0);
  const [answer, setAnswer] = useState<{ locale: string; text: string | null } | null>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt asks anew
  useEffect(() => {
    let isOld = false;
    getChangelogContent(locale).then(
      (text) => !isOld && setAnswer({ locale, text }),
      (error: unknown) => {
        console.warn('Failed to load changelog:', error);
        if (!isOld) setAnswer({ locale, text: null });
      },
    );
    return () => {
      isOld = true;
    };
  }, [locale, attempt]);
  // An answer in another language counts as none, so a switch hides the old notes in the same
  // render. Without an answer current?.text is undefined, not null, and hasFailed stays false.
  const current = answer?.locale === locale ? answer : null;
  return {
    text: current?.text ?? null,
    hasFailed: current?.text === null,
    // Dropping the answer ends the failed state, and the raised count makes the effect run again
    // although the language is the same.
    retry() {
      setAnswer(null);
      setAttempt((count) => count + 1);
    },
  };
}
