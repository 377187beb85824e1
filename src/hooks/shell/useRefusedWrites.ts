import { useEffect } from 'react';
import { useToast } from '@/components/ui/toast';
import { i18n } from '@/i18n';
import { onWriteRefused } from '@/sync/refusedWrites';

/** Says so when a change that waited for the network can't be saved; the root navigator mounts it once. */
export function useRefusedWrites(): void {
  const { showError } = useToast();
  useEffect(() => onWriteRefused(({ title, text }) => showError(i18n.t(title), i18n.t(text))), [showError]);
}
