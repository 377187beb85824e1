/*
 * Opens one date and time picker in three ways: for a day, for a day within bounds and for a time.
 * The picked value is shared by all three, so a time chosen after a day starts from that day.
 */
import { useState } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { DateTimePickerModal } from '@/components/ui/pickers';
import { Caption, SampleGroup, SampleRow, ShowButton } from '../Sample';

const DAY_MS = 86_400_000;

export function PickerSamples() {
  const { t } = useLocalization();
  const [value, setValue] = useState(() => new Date());
  const [shown, setShown] = useState<'date' | 'bounded' | 'time' | null>(null);
  // Worked out once, in the state initialiser, so the limits stay the same dates across renders.
  // They reach from 5 days before the first render to 40 days after it.
  const [bounds] = useState(() => ({
    minimumDate: new Date(Date.now() - 5 * DAY_MS),
    maximumDate: new Date(Date.now() + 40 * DAY_MS),
  }));
  return (
    <SampleGroup title="Date and time" from="@/components/ui/pickers">
      <SampleRow>
        <ShowButton text="Day" onPress={() => setShown('date')} />
        <ShowButton text="Day within bounds" onPress={() => setShown('bounded')} />
        <ShowButton text="Time" onPress={() => setShown('time')} />
        <Caption text={value.toLocaleString()} />
      </SampleRow>
      <DateTimePickerModal
        visible={shown !== null}
        mode={shown === 'time' ? 'time' : 'date'}
        title="When does it begin?"
        value={value}
        {...(shown === 'bounded' ? bounds : {})}
        confirmLabel={t('common.confirm')}
        cancelLabel={t('common.cancel')}
        onCancel={() => setShown(null)}
        onConfirm={(picked) => {
          // The value changes on confirming alone; cancelling just closes the picker and leaves
          // the old one.
          setValue(picked);
          setShown(null);
        }}
      />
    </SampleGroup>
  );
}
