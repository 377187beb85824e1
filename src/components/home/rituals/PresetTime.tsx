import { useRouter } from 'expo-router';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { SettingsRow } from '@/components/ui/settings';
import { MOST_CHECKIN_HOURS } from '@/domain/home/ritual';
import { formatMinutes } from '@/domain/time/wallTime';
import { useAuthStore } from '@/store/account/auth';
import { FieldCard } from './FieldCard';
import { FormField } from './FormField';
import { TimeChips } from './TimeChips';
import type { Preset } from './usePresetForm';

interface Props {
  preset: Preset;
  hours: string[];
  onHoursChange: (hours: string[]) => void;
}

/** When a preset comes. Only greetings have times of their own; the others follow the user's day. */
export function PresetTime({ preset, hours, onHoursChange }: Props) {
  const router = useRouter();
  const { t } = useLocalization();
  const dayStart = useAuthStore(({ user }) => user?.dayStartMinute) ?? 0;
  const label = t('rituals.preset.time_section');
  if (preset === 'checkin') {
    return (
      <FormField label={label} note={t('rituals.preset.hours_hint')}>
        <TimeChips fullHours times={hours} most={MOST_CHECKIN_HOURS} onChange={onHoursChange} />
      </FormField>
    );
  }
  const isJournal = preset === 'daily_report';
  return (
    <FormField label={label} note={t(`rituals.preset.${preset}_time_hint`)}>
      <FieldCard>
        <SettingsRow
          last
          icon={isJournal ? 'time-outline' : 'restaurant-outline'}
          label={t(`rituals.preset.${preset}_time_label`)}
          hint={isJournal ? formatMinutes(dayStart) : t('rituals.preset.meal_recipe_time_value')}
          onPress={() => router.push(isJournal ? '/day-start' : '/routine')}
        />
      </FieldCard>
    </FormField>
  );
}
