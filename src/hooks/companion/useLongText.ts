import { isCancel } from 'axios';
import { useGoBack } from '@/hooks/shell/useGoBack';
import { useKeptForm } from '@/hooks/shell/useKeptForm';
import { useOneAtATime } from '@/hooks/shell/useOneAtATime';

export interface LongText {
  /** Under which it is kept until it is saved. */
  draftKey: string;
  stored: string;
  save: (text: string) => Promise<unknown>;
  onFailure: (error: unknown) => void;
}

/**
 * A long text on a screen of its own. The screen closes once the service has taken it; until then the text is kept, also
 * when the app ends.
 */
export function useLongText({ draftKey, stored, save, onFailure }: LongText) {
  const goBack = useGoBack();
  // What another device has written meanwhile shows here too, but for somebody who has begun to write.
  const form = useKeptForm({ draftKey, origin: stored, fill: () => ({ values: { text: stored } }) });
  const [isSaving, begin] = useOneAtATime();
  const text = form.state.text.trim();

  return {
    text: form.state.text,
    setText: form.setters.setText,
    isRestored: form.isRestored,
    discardDraft: form.discardDraft,
    isSaving,
    isChanged: text !== stored.trim(),
    goBack,
    save: () =>
      begin(async () => {
        form.keep();
        try {
          await save(text);
          form.finish();
          goBack();
        } catch (error) {
          if (!isCancel(error)) onFailure(error);
        }
      }),
  };
}
