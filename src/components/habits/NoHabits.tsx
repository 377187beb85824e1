import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ScreenMessage } from '@/components/shell/ScreenMessage';

/** For who is about to begin: nothing is "done" before there is a habit. */
export function NoHabits() {
  const { t } = useLocalization();
  return <ScreenMessage doodle="sprout" title={t('habits.empty_title')} text={t('habits.empty_subtitle')} />;
}
