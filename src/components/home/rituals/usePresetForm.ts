import { useEffect, useState } from 'react';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useToast } from '@/components/ui/toast';
import type { CheckinConfig, CheckinStyle } from '@/domain/home/ritual';
import { twoDigits } from '@/domain/time/wallTime';
import { useGoBack } from '@/hooks/shell/useGoBack';
import { useKeptForm } from '@/hooks/shell/useKeptForm';
import { failureText } from '@/services/failureText';
import { updateUserProfile } from '@/services/userService';
import { useAuthStore } from '@/store/account/auth';
import { useRitualsStore } from '@/store/home/rituals';
import { loadCheckinConfig, updateCheckinConfig } from '@/sync/home/rituals';

export type Preset = 'daily_report' | 'meal_recipe' | 'checkin';

export const presetOf = (name: string | undefined): Preset =>
  name === 'meal_recipe' || name === 'checkin' ? name : 'daily_report';

const INSTRUCTIONS = {
  daily_report: 'dailyReportInstruction',
  meal_recipe: 'mealRecipeInstruction',
} as const;

interface PresetValues {
  instruction: string;
  /** Such as "09:00". */
  hours: string[];
  style: CheckinStyle;
}

/**
 * What is written into a preset's form. What the service tells late fills the fields that were not touched, and only what
 * was touched is saved: a field that nobody has seen filled must not be emptied.
 */
export function usePresetForm(preset: Preset) {
  const { t } = useLocalization();
  const { showError } = useToast();
  const goBack = useGoBack();
  const [isSaving, setIsSaving] = useState(false);
  const checkin = useRitualsStore((state) => state.checkinConfig);
  const written = useAuthStore(({ user }) => (preset === 'checkin' ? null : user?.[INSTRUCTIONS[preset]]));
  const stored = valuesOf(preset === 'checkin' ? checkin : { instruction: written ?? null });
  const form = useKeptForm({
    draftKey: `ritual-preset:${preset}`,
    origin: JSON.stringify(stored),
    fill: () => ({ values: stored }),
  });
  const isMissing = preset === 'checkin' && !checkin;
  useEffect(() => {
    if (isMissing) loadCheckinConfig().catch(() => undefined);
  }, [isMissing]);

  async function save() {
    const { hours } = form.state;
    if (preset === 'checkin' && hours.length === 0) {
      showError(t('rituals.preset.hours_required'));
      return;
    }
    setIsSaving(true);
    form.keep();
    try {
      await send(preset, form.filled.values, form.state);
      form.finish();
      goBack();
    } catch (error) {
      showError(t('rituals.form.save_failed'), failureText(error));
    } finally {
      setIsSaving(false);
    }
  }

  return { ...form, isSaving, save };
}

const valuesOf = (config: Partial<CheckinConfig> | null): PresetValues => ({
  instruction: config?.instruction ?? '',
  hours: (config?.hours ?? []).map((hour) => `${twoDigits(hour)}:00`),
  style: config?.style ?? 'warm',
});

async function send(preset: Preset, filled: PresetValues, { instruction, hours, style }: PresetValues) {
  // Empty, it means the service's own.
  const text = instruction.trim() || null;
  const isWritten = text !== (filled.instruction || null);
  if (preset !== 'checkin') {
    if (isWritten) await saveInstruction(INSTRUCTIONS[preset], text);
    return;
  }
  const changes = {
    ...(isWritten && { instruction: text }),
    ...(hours.join() !== filled.hours.join() && { hours: hoursIn(hours) }),
    ...(style !== filled.style && { style }),
  };
  await updateCheckinConfig(changes, { hours: hoursIn(filled.hours) });
}

const hoursIn = (times: string[]) => times.map((time) => Number.parseInt(time, 10));

async function saveInstruction(
  field: (typeof INSTRUCTIONS)['daily_report' | 'meal_recipe'],
  text: string | null,
) {
  await updateUserProfile({ [field]: text });
  const { user, setUser } = useAuthStore.getState();
  if (user) setUser({ ...user, [field]: text });
}
