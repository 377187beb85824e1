import { isCancel } from 'axios';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useToast } from '@/components/ui/toast';
import { useFirstLoad } from '@/hooks/shell/useFirstLoad';
import { useOneAtATime } from '@/hooks/shell/useOneAtATime';
import { failureText } from '@/services/failureText';
import { useNotebookStore } from '@/store/companion/notebook';
import { loadNotebook, writeNotebook } from '@/sync/companion/notebook';

/** The assistant's notebook: what the device holds of it shows at once, however old. */
export function useNotebook() {
  const { t } = useLocalization();
  const toast = useToast();
  const notebook = useNotebookStore(({ notebookCache }) => notebookCache?.notebook ?? null);
  const load = useFirstLoad(loadNotebook, notebook !== null);

  const [isWriting, begin] = useOneAtATime();
  /** Has it written for the first time, or anew. */
  const write = () =>
    begin(async () => {
      const kind = notebook ? 'regenerate' : 'generate';
      try {
        await writeNotebook(notebook !== null);
        toast.showSuccess(t(`notebook.${kind}_success_title`), t(`notebook.${kind}_success_desc`));
      } catch (error) {
        const reason = failureText(error) || t('notebook.generate_failed_desc');
        if (!isCancel(error)) toast.showError(t('notebook.generate_failed_title'), reason);
      }
    });
  return { notebook, load, isWriting, write };
}
