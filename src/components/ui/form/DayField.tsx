import { useState } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import type { DoodleName } from '@/components/ui/doodles';
import { DateTimePickerModal } from '@/components/ui/pickers';
import { chosenDay, dayFromToday } from '@/domain/household/expiryDay';
import { formatMediumDate } from '@/domain/time/dateTexts';
import { toDayKey } from '@/domain/time/wallTime';
import { useStockTime } from '@/hooks/household/useStockTime';
import { FieldRow } from './FieldRow';

interface Props {
  doodle: DoodleName;
  label: string;
  hint?: string;
  /** The picker's own title. */
  title: string;
  /** YYYY-MM-DD. */
  value: string | null;
  onChange: (value: string | null) => void;
  /** Days from today between which one can be chosen; left out, all can. */
  from?: number;
  to?: number;
}

export function DayField({ doodle, label, hint, title, value, onChange, from, to }: Props) {
  const { t, locale } = useLocalization();
  const [isPicking, setIsPicking] = useState(false);
  const day = chosenDay(value);
  const now = useStockTime(isPicking);
  return (
    <>
      <FieldRow
        doodle={doodle}
        label={label}
        hint={hint}
        value={day ? formatMediumDate(day, locale) : undefined}
        isRuled
        onPress={() => setIsPicking(true)}
        onClear={day ? () => onChange(null) : undefined}
      />
      <DateTimePickerModal
        visible={isPicking}
        mode="date"
        title={title}
        value={day ?? dayFromToday(0, now)}
        minimumDate={from === undefined ? undefined : dayFromToday(from, now)}
        maximumDate={to === undefined ? undefined : dayFromToday(to, now)}
        confirmLabel={t('common.confirm')}
        cancelLabel={t('common.cancel')}
        onCancel={() => setIsPicking(false)}
        onConfirm={(date) => {
          setIsPicking(false);
          onChange(toDayKey(date));
        }}
      />
    </>
  );
}
