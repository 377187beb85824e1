import { useLocalization } from '@/components/shell/LocalizationProvider';
import { DateTimePickerModal } from '@/components/ui/pickers';
import type { ChatHistoryDateRange } from '@/domain/chat/messageHistory';
import { clock } from '@/platform/clock';

interface Props {
  dateRange: ChatHistoryDateRange;
  /** Which bound is picked just now. */
  picked: keyof ChatHistoryDateRange | null;
  onCancel: () => void;
  onConfirm: (date: Date) => void;
}

/** The two bounds never cross, and neither lies in the future. */
export function ChatHistoryDatePickers({ dateRange, picked, onCancel, onConfirm }: Props) {
  const { t } = useLocalization();
  const { startDate, endDate } = dateRange;
  const now = new Date(clock.now());
  const shared = {
    mode: 'date',
    confirmLabel: t('common.confirm'),
    cancelLabel: t('common.cancel'),
    onCancel,
    onConfirm,
  } as const;
  return (
    <>
      <DateTimePickerModal
        {...shared}
        visible={picked === 'startDate'}
        title={t('ai_memory.chat_date_start')}
        value={startDate ?? now}
        maximumDate={endDate ?? now}
      />
      <DateTimePickerModal
        {...shared}
        visible={picked === 'endDate'}
        title={t('ai_memory.chat_date_end')}
        value={endDate ?? now}
        minimumDate={startDate ?? undefined}
        maximumDate={now}
      />
    </>
  );
}
