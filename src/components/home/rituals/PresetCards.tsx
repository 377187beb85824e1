import { useRouter } from 'expo-router';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { showAlert } from '@/components/ui/dialogs';
import { useToast } from '@/components/ui/toast';
import { useUserSwitch } from '@/hooks/account/useUserSwitch';
import { useSavingSwitches } from '@/hooks/shell/useSavingSwitches';
import { failureText } from '@/services/failureText';
import { useRitualsStore } from '@/store/home/rituals';
import { updateCheckinConfig, updateSupervisionConfig } from '@/sync/home/rituals';
import { RitualCard } from './RitualCard';
import { formatCheckinSummary } from './ritualWords';

/** The rituals that everybody has. */
export function PresetCards() {
  const router = useRouter();
  const { t } = useLocalization();
  const { showError } = useToast();
  const tellFailure = (error: unknown) => showError(t('rituals.toggle_failed'), failureText(error));
  const user = useUserSwitch(tellFailure);
  const presets = useSavingSwitches<'checkin' | 'supervision'>(tellFailure);
  const checkin = useRitualsStore((state) => state.checkinConfig);
  const supervision = useRitualsStore((state) => state.supervisionConfig);
  const openPreset = (preset: string) => () =>
    router.push({ pathname: '/ritual-preset', params: { preset } });

  function turnJournal(isOn: boolean) {
    if (isOn) return void user.turn('dailyReportEnabled', true);
    showAlert(
      t('rituals.daily_report.disable_confirm_title'),
      t('rituals.daily_report.disable_confirm_message'),
      [
        { text: t('rituals.cancel'), style: 'cancel' },
        {
          text: t('rituals.confirm_disable'),
          style: 'destructive',
          onPress: () => user.turn('dailyReportEnabled', false),
        },
      ],
    );
  }

  return (
    <>
      <RitualCard
        icon="book-outline"
        title={t('rituals.daily_report.title')}
        description={t('rituals.daily_report.description')}
        isOn={user.isOn('dailyReportEnabled')}
        disabled={user.isSaving('dailyReportEnabled')}
        onToggle={turnJournal}
        onPress={openPreset('daily_report')}
      />
      <RitualCard
        icon="restaurant-outline"
        title={t('rituals.meal_recipe.title')}
        description={t('rituals.meal_recipe.description')}
        isOn={user.isOn('mealRecipeEnabled', false)}
        disabled={user.isSaving('mealRecipeEnabled')}
        onToggle={(isOn) => user.turn('mealRecipeEnabled', isOn)}
        onPress={openPreset('meal_recipe')}
      />
      <RitualCard
        icon="chatbubble-ellipses-outline"
        title={t('rituals.checkin.title')}
        description={t('rituals.checkin.description')}
        schedule={checkin && formatCheckinSummary(t, checkin)}
        isOn={presets.isOn('checkin', checkin?.enabled ?? false)}
        disabled={!checkin || presets.isSaving('checkin')}
        onToggle={(enabled) => presets.turn('checkin', enabled, () => updateCheckinConfig({ enabled }))}
        onPress={openPreset('checkin')}
      />
      <RitualCard
        icon="eye-outline"
        title={t('rituals.supervision.title')}
        description={t('rituals.supervision.description')}
        isOn={presets.isOn('supervision', supervision?.enabled ?? false)}
        disabled={!supervision || presets.isSaving('supervision')}
        onToggle={(enabled) =>
          presets.turn('supervision', enabled, () => updateSupervisionConfig({ enabled }))
        }
        onPress={() => router.push('/supervision-settings')}
      />
    </>
  );
}
