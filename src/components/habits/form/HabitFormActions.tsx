import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { DoodleIcon, type DoodleName } from '@/components/ui/doodles';
import { MainButton, useFormColors } from '@/components/ui/form';
import { RADIUS, SCREEN_EDGE, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import type { HabitForm } from '@/hooks/habits/useHabitFormController';

/** Saves the form; under it, what takes its habit away. */
export function HabitFormActions({ form }: { form: HabitForm }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { loading, isEditing, save, archive, setShowDeleteConfirm } = form;
  const saving = t(isEditing ? 'habit_form.update_habit' : 'habit_form.create_habit');
  return (
    <View style={styles.actions}>
      <MainButton text={loading ? t('habit_form.saving') : saving} busy={loading} onPress={save} />
      {isEditing ? (
        <View style={styles.row}>
          <LesserButton
            doodle="box"
            text={t('habit_form.archive_habit')}
            color={colors.text}
            disabled={loading}
            onPress={archive}
          />
          <LesserButton
            doodle="trash"
            text={t('common.delete')}
            color={colors.status.error}
            disabled={loading}
            onPress={() => setShowDeleteConfirm(true)}
          />
        </View>
      ) : null}
    </View>
  );
}

interface LesserButtonProps {
  doodle: DoodleName;
  text: string;
  color: string;
  disabled: boolean;
  onPress: () => void;
}

function LesserButton({ doodle, text, color, disabled, onPress }: LesserButtonProps) {
  const { isDark, card } = useFormColors();
  return (
    <Pressable
      role="button"
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [
        styles.lesser,
        { backgroundColor: card },
        disabled && { opacity: 0.5 },
        pressed && { opacity: 0.6 },
      ]}
    >
      <View style={styles.doodle}>
        <DoodleIcon name={doodle} size={22} dark={isDark} />
      </View>
      <Text style={[styles.lesserText, { color }]}>{text}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  actions: { gap: SPACE.m, marginTop: SPACE.xl, marginHorizontal: SCREEN_EDGE },
  row: { flexDirection: 'row', gap: SPACE.m },
  lesser: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACE.s,
    minHeight: 50,
    paddingHorizontal: SPACE.m,
    paddingVertical: SPACE.s,
    borderRadius: RADIUS.card,
  },
  doodle: { flexShrink: 0 },
  lesserText: { flexShrink: 1, fontSize: TEXT_SIZE.body, fontWeight: '600', textAlign: 'center' },
});
