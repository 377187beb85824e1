import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { FormCounter, FormSection } from '@/components/ui/form';
import { DateTimePickerModal } from '@/components/ui/pickers';
import { SettingsSwitch } from '@/components/ui/settings';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { formatTime } from '@/domain/time/convertTime';
import { timeOfDay } from '@/domain/time/timeOfDay';
import { SubscriptionFormRow } from './SubscriptionFormRow';

interface Props {
  enabled: boolean;
  onEnabledChange: (enabled: boolean) => void;
  leadDays: number;
  onLeadDaysChange: (days: number) => void;
  /** "09:00" */
  time: string;
  onTimeChange: (time: string) => void;
}

const MOST_DAYS = 30;

/** Whether and when a bill is called to mind before its next charge. */
export function ReminderSettings(props: Props) {
  const { enabled, onEnabledChange, leadDays, onLeadDaysChange, time, onTimeChange } = props;
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const [isPicking, setIsPicking] = useState(false);
  const step = (by: number) => onLeadDaysChange(Math.min(MOST_DAYS, Math.max(0, leadDays + by)));
  const title = t('subscription.reminder.title');
  const leadLabel = t('subscription.reminder.lead_label');
  return (
    <FormSection>
      <SubscriptionFormRow
        icon="notifications-outline"
        label={title}
        hint={t('subscription.reminder.description')}
        last={!enabled}
        right={<SettingsSwitch label={title} value={enabled} onChange={onEnabledChange} />}
      />
      {enabled ? (
        <>
          <SubscriptionFormRow
            icon="hourglass-outline"
            label={leadLabel}
            right={
              <FormCounter
                label={leadLabel}
                display={String(leadDays)}
                decrementDisabled={leadDays <= 0}
                incrementDisabled={leadDays >= MOST_DAYS}
                onDecrement={() => step(-1)}
                onIncrement={() => step(1)}
              />
            }
          />
          <SubscriptionFormRow
            last
            icon="time-outline"
            label={t('subscription.reminder.time_label')}
            value={time}
            onPress={() => setIsPicking(true)}
          />
          <Text style={[styles.summary, { color: colors.textSecondary }]}>
            {t('subscription.reminder.summary', { days: leadDays, count: leadDays, time })}
          </Text>
          <DateTimePickerModal
            visible={isPicking}
            mode="time"
            value={timeOfDay(/^\d+:\d+$/.test(time) ? time : '09:00')}
            cancelLabel={t('common.cancel')}
            confirmLabel={t('common.confirm')}
            onCancel={() => setIsPicking(false)}
            onConfirm={(date) => {
              setIsPicking(false);
              onTimeChange(formatTime(date));
            }}
          />
        </>
      ) : null}
    </FormSection>
  );
}

const styles = StyleSheet.create({
  summary: { paddingHorizontal: SPACE.l, paddingBottom: SPACE.l, fontSize: TEXT_SIZE.small, lineHeight: 19 },
});
