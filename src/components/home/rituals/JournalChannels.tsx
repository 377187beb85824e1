import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ToggleSwitch } from '@/components/ui/form';
import { SettingsRow } from '@/components/ui/settings';
import { useToast } from '@/components/ui/toast';
import { useUserSwitch } from '@/hooks/account/useUserSwitch';
import { failureText } from '@/services/failureText';
import { FieldCard } from './FieldCard';
import { FormField } from './FormField';

const CHANNELS = [
  { field: 'dailyReportPushEnabled', icon: 'notifications-outline', label: 'rituals.preset.push_channel' },
  { field: 'dailyReportEmailEnabled', icon: 'mail-outline', label: 'rituals.preset.email_channel' },
] as const;

/** How the journal reaches the user; each switch saves by itself. */
export function JournalChannels() {
  const { t } = useLocalization();
  const { showError } = useToast();
  const { isOn, isSaving, turn } = useUserSwitch((error) =>
    showError(t('rituals.toggle_failed'), failureText(error)),
  );
  return (
    <FormField label={t('rituals.preset.channels_section')}>
      <FieldCard>
        {CHANNELS.map(({ field, icon, label }, index) => (
          <SettingsRow
            key={field}
            icon={icon}
            label={t(label)}
            last={index === CHANNELS.length - 1}
            right={
              <ToggleSwitch
                label={t(label)}
                value={isOn(field)}
                disabled={isSaving(field)}
                onChange={(value) => turn(field, value)}
              />
            }
          />
        ))}
      </FieldCard>
    </FormField>
  );
}
