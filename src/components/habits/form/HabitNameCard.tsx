import { Pressable, StyleSheet, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { HabitIcon } from '@/components/ui/doodles/HabitIcon';
import { FeatureTipButton, FormSection, TitleInput, useFormColors } from '@/components/ui/form';
import { EditIcon } from '@/components/ui/header';
import { SPACE, useThemeContext } from '@/components/ui/theme';
import type { HabitForm } from '@/hooks/habits/useHabitFormController';
import { useHabitTint } from './useHabitTint';

/** A habit's face and its name. */
export function HabitNameCard({ form, onToggleTip }: { form: HabitForm; onToggleTip: (() => void) | null }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const paper = useFormColors();
  const tint = useHabitTint(form.color);
  const { title, setTitle, selectedEmoji, setShowEmojiPicker } = form;
  return (
    <FormSection>
      <View style={styles.card}>
        <Pressable
          role="button"
          aria-label={t('habit_form.select_icon')}
          onPress={() => setShowEmojiPicker(true)}
          style={({ pressed }) => [styles.tile, { backgroundColor: tint }, pressed && { opacity: 0.7 }]}
        >
          <HabitIcon icon={selectedEmoji} size={52} />
          <View style={[styles.badge, { backgroundColor: paper.card, borderColor: paper.outline }]}>
            <EditIcon size={12} color={colors.text} />
          </View>
        </Pressable>
        <TitleInput
          value={title}
          maxLength={Math.max(LONGEST_NAME, title.length)}
          onChangeText={setTitle}
          aria-label={t('habit_form.habit_name')}
          placeholder={t('habit_form.habit_name_placeholder')}
          testID="habit-title-input"
        />
        {onToggleTip ? (
          <View style={styles.tips}>
            <FeatureTipButton size={20} onPress={onToggleTip} />
          </View>
        ) : null}
      </View>
    </FormSection>
  );
}

/** The service takes no longer ones. */
const LONGEST_NAME = 500;

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: SPACE.l, padding: SPACE.l, paddingTop: SPACE.xl },
  tile: { width: 88, height: 88, alignItems: 'center', justifyContent: 'center', borderRadius: 28 },
  badge: {
    position: 'absolute',
    right: -4,
    bottom: -4,
    width: 26,
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 13,
  },
  tips: { position: 'absolute', top: SPACE.m, right: SPACE.m },
});
