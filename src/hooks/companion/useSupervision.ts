import { isCancel } from 'axios';
import { useCallback, useState } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useToast } from '@/components/ui/toast';
import type { SupervisionConfig } from '@/domain/home/ritual';
import { useFirstLoad } from '@/hooks/shell/useFirstLoad';
import { useOneAtATime } from '@/hooks/shell/useOneAtATime';
import type { MessageKey } from '@/i18n';
import { failureText } from '@/services/failureText';
import { supervisionConfigService } from '@/services/home/supervision';

/** Whether and how often the assistant asks after a task. One change is sent at a time. */
export function useSupervision() {
  const { t } = useLocalization();
  const toast = useToast();
  const [config, setConfig] = useState<SupervisionConfig | null>(null);
  const load = useFirstLoad(
    useCallback(async () => setConfig(await supervisionConfigService.get()), []),
    config !== null,
  );

  const [isSaving, begin] = useOneAtATime();
  const change = (changes: Partial<SupervisionConfig>, done: MessageKey) =>
    begin(async () => {
      if (!config) return;
      setConfig({ ...config, ...changes });
      try {
        await supervisionConfigService.update(changes);
        toast.showSuccess(t(done));
      } catch (error) {
        setConfig(config);
        if (!isCancel(error)) toast.showError(t('supervision.toast_failed'), failureText(error));
      }
    });
  return { config, load, isSaving, change };
}
