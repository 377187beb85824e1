import { useRouter } from 'expo-router';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ScreenMessage } from '@/components/shell/ScreenMessage';

/** For who is about to begin: nothing is "done" before there is a habit. */
export function NoHabits() {
  const { t } = useLocalization();
  const router = useRouter();
  return (
    <ScreenMessage
      doodle="sprout"
      title={t('habits.empty_title')}
      text={t('tips.habit_form_0')}
      action={t('habit_form.create_habit')}
      onAction={() => router.push('/habit-form')}
    />
  );
}
