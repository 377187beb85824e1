import { useLocalization } from '@/components/shell/LocalizationProvider';
import { FormSection, ToggleSwitch } from '@/components/ui/form';
import { DateTimePickerModal } from '@/components/ui/pickers';
import type { HabitForm } from '@/hooks/habits/useHabitFormController';
import { EmailReminderFields } from './EmailReminderFields';
import { ReminderRow } from './ReminderRow';

/** What reminds of a habit: a notification, and a mail when it was left alone for some days. */
export function HabitReminderCards({ form }: { form: HabitForm }) {
  const { t } = useLocalization();
  return (
    <>
      <FormSection title={t('habit_form.reminder_settings')}>
        <ReminderRow
          first
          icon="bell"
          label={t('habit_form.enable_reminder')}
          right={
            <ToggleSwitch
              label={t('habit_form.enable_reminder')}
              value={form.reminderEnabled}
              onChange={form.setReminderEnabled}
            />
          }
        />
        {form.reminderEnabled ? (
          <ReminderRow
            icon="clock"
            label={t('habit_form.reminder_time')}
            value={form.reminderDisplay}
            onPress={() => form.setShowTimePicker(true)}
          />
        ) : null}
        <ReminderRow
          icon="mail"
          label={t('habit_form.enable_email_reminder')}
          right={
            <ToggleSwitch
              label={t('habit_form.enable_email_reminder')}
              value={form.emailReminderEnabled}
              onChange={form.setEmailReminderEnabled}
            />
          }
        />
        {form.emailReminderEnabled ? <EmailReminderFields form={form} /> : null}
      </FormSection>
      {form.reminderEnabled ? (
        <DateTimePickerModal
          visible={form.showTimePicker}
          mode="time"
          value={form.reminderDate}
          title={t('habit_form.reminder_time')}
          cancelLabel={t('common.cancel')}
          confirmLabel={t('common.confirm')}
          onCancel={() => form.setShowTimePicker(false)}
          onConfirm={form.confirmReminderTime}
        />
      ) : null}
    </>
  );
}
