import { useState } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { DateTimePickerModal } from '@/components/ui/pickers';
import { formatMediumDate } from '@/domain/time/dateTexts';
import { clock } from '@/platform/clock';
import { FormRow } from './FormRow';

interface Props {
  label: string;
  /** A moment of the day, as ISO text. */
  value: string | null;
  onChange: (value: string | null) => void;
}

/** The day by which something is to be done; never one that is past. */
export function DayRow({ label, value, onChange }: Props) {
  const { t, locale } = useLocalization();
  const [isPicking, setIsPicking] = useState(false);
  const now = new Date(clock.now());
  const held = value ? new Date(value) : now;
  return (
    <>
      <FormRow
        icon="calendar-outline"
        label={label}
        value={value ? formatMediumDate(held, locale) : t('projects.not_set')}
        onPress={() => setIsPicking(true)}
        clear={
          value ? { label: `${t('projects.remove')}: ${label}`, onPress: () => onChange(null) } : undefined
        }
      />
      <DateTimePickerModal
        visible={isPicking}
        mode="date"
        title={label}
        value={held < now ? now : held}
        minimumDate={now}
        confirmLabel={t('projects.confirm')}
        cancelLabel={t('projects.cancel')}
        onCancel={() => setIsPicking(false)}
        onConfirm={(date) => {
          setIsPicking(false);
          onChange(date.toISOString());
        }}
      />
    </>
  );
}
