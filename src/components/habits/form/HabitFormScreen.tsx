import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ConfirmDialog } from '@/components/ui/dialogs';
import { DraftNote, EmojiPicker, FormTip, useFeatureTipState } from '@/components/ui/form';
import { FormHeader } from '@/components/ui/header';
import { ScreenScroll } from '@/components/ui/screen';
import { SPACE } from '@/components/ui/theme';
import type { HabitFormParams } from '@/domain/habits/habitForm';
import { habitDoodleFor } from '@/domain/vocabulary';
import { useHabitFormController } from '@/hooks/habits/useHabitFormController';
import { HabitBasicsCard } from './HabitBasicsCard';
import { HabitFormActions } from './HabitFormActions';
import { HabitReminderCards } from './HabitReminderCards';

/** Makes a habit, or edits the one that its parameters bring along. */
export function HabitFormScreen(params: HabitFormParams) {
  const { t } = useLocalization();
  const form = useHabitFormController(params);
  const tip = useFeatureTipState('habit_form');
  const hasTips = !form.isEditing && tip.loaded;
  return (
    <>
      <FormHeader
        title={t(form.isEditing ? 'habit_form.title_edit' : 'habit_form.title_new')}
        loading={form.loading}
        onSave={form.save}
        onBack={form.goBack}
        testID="habit-save-button"
      />
      <ScreenScroll showsVerticalScrollIndicator={false}>
        {form.isRestored ? <DraftNote onDiscard={form.discardDraft} style={{ marginTop: SPACE.s }} /> : null}
        <FormTip
          tips={[
            t('tips.habit_form_0'),
            t('tips.habit_form_1'),
            t('tips.habit_form_2'),
            t('tips.habit_form_3'),
          ]}
          visible={hasTips && tip.expanded}
          onDismiss={tip.collapse}
        />
        <HabitBasicsCard form={form} showTipButton={hasTips} onToggleTip={tip.toggle} />
        <HabitReminderCards form={form} />
        <HabitFormActions form={form} />
      </ScreenScroll>
      <ConfirmDialog
        visible={form.showDeleteConfirm}
        type="danger"
        title={t('habit_form.delete_confirm_title')}
        message={t('habit_form.delete_confirm_message')}
        confirmText={t('habit_form.delete_confirm_yes')}
        cancelText={t('habit_form.delete_confirm_no')}
        onConfirm={form.remove}
        onCancel={() => form.setShowDeleteConfirm(false)}
      />
      <EmojiPicker
        visible={form.showEmojiPicker}
        selectedEmoji={form.selectedEmoji}
        doodleFor={habitDoodleFor}
        onSelect={form.selectEmoji}
        onClose={() => form.setShowEmojiPicker(false)}
      />
    </>
  );
}
