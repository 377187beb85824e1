import { useState } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { DateTimePickerModal } from '@/components/ui/pickers';
import { withDay, withTime } from '@/domain/tasks/scheduleEditor';
import { getDefaultDateForField } from '@/domain/time';
import { toDate } from '@/domain/time/dayStart';

interface Props {
  due: string | null;
  isOpen: boolean;
  onPick: (due: string) => void;
  onClose: () => void;
}

/** First the day of a step, then its time. */
export function StepDuePicker({ due, isOpen, onPick, onClose }: Props) {
  const { t } = useLocalization();
  const [day, setDay] = useState<Date | null>(null);
  const begin = toDate(due) ?? getDefaultDateForField('start');
  if (!isOpen) return null;
  const confirm = (picked: Date) => {
    if (!day) return setDay(withDay(begin, 'start', picked));
    onPick(withTime(day, 'start', picked.getHours(), picked.getMinutes()).toISOString());
    onClose();
  };
  return (
    <DateTimePickerModal
      visible
      mode={day ? 'time' : 'date'}
      value={day ?? begin}
      title={t('tasks.detail.set_due')}
      cancelLabel={t('common.cancel')}
      confirmLabel={t('common.confirm')}
      onCancel={onClose}
      onConfirm={confirm}
    />
  );
}
