import { useState } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { DateTimePickerModal } from '@/components/ui/pickers';
import { formatDateOnly } from '@/domain/time/dateTexts';
import { movedBy } from '@/domain/time/dayStart';
import { clock } from '@/platform/clock';
import { FieldRow, type FieldRowProps } from './FieldRow';

interface Props extends Pick<FieldRowProps, 'doodle' | 'icon' | 'label' | 'hint' | 'isRuled'> {
  /** The picker's own title; left out, the label. */
  title?: string;
  value: Date | null;
  /** Said while there is no day. */
  none?: string;
  onChange: (value: Date | null) => void;
  /** Where the picker opens without a day; left out, it is the device's. */
  today?: Date;
  /** Days from today between which one can be chosen; left out, all can. */
  from?: number;
  to?: number;
}

/** A day that may be left open. */
export function DayField({ title, value, none, onChange, today: given, from, to, ...row }: Props) {
  const { t, locale } = useLocalization();
  const [isPicking, setIsPicking] = useState(false);
  const [openedAt, setOpenedAt] = useState(() => clock.now());
  const today = given ?? new Date(openedAt);
  return (
    <>
      <FieldRow
        {...row}
        value={value ? formatDateOnly(value, locale) : none}
        onPress={() => {
          setOpenedAt(clock.now());
          setIsPicking(true);
        }}
        onClear={value ? () => onChange(null) : undefined}
      />
      <DateTimePickerModal
        visible={isPicking}
        mode="date"
        title={title ?? row.label}
        value={value ?? today}
        minimumDate={from === undefined ? undefined : movedBy(today, from)}
        maximumDate={to === undefined ? undefined : movedBy(today, to)}
        confirmLabel={t('common.confirm')}
        cancelLabel={t('common.cancel')}
        onCancel={() => setIsPicking(false)}
        onConfirm={(date) => {
          setIsPicking(false);
          onChange(date);
        }}
      />
    </>
  );
}
