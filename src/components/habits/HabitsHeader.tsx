import { useRouter } from 'expo-router';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Header, HeaderParts } from '@/components/ui/header';
import { FOCUS_INSIDE, SPACE, TEXT_SIZE, TOUCH_HEIGHT, useThemeContext } from '@/components/ui/theme';

interface Props {
  isHeatmap: boolean;
  onSwitchView: () => void;
  editMode: boolean;
  onDone: () => void;
}

/** At the right of the header: the other view and a new habit, or the end of moving them. */
export function HabitsHeader({ isHeatmap, onSwitchView, editMode, onDone }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const router = useRouter();
  const buttons = editMode ? (
    <Pressable
      role="button"
      onPress={onDone}
      style={({ pressed }) => [styles.done, pressed && { opacity: 0.6 }]}
    >
      <Text style={[styles.doneText, { color: colors.button.primary }]}>{t('habits.edit.done')}</Text>
    </Pressable>
  ) : (
    <View style={styles.buttons}>
      <Header.Button
        iconFamily="rounded"
        icon={isHeatmap ? 'calendar-outline' : 'grid-outline'}
        size={21}
        accessibilityLabel={t(isHeatmap ? 'controls.show_list' : 'controls.show_calendar')}
        testID="habits-view"
        onPress={onSwitchView}
      />
      <Header.AddButton onPress={() => router.push('/habit-form')} />
    </View>
  );
  return <HeaderParts right={buttons} />;
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: SPACE.xs },
  done: { minHeight: TOUCH_HEIGHT, justifyContent: 'center', paddingHorizontal: SPACE.m, ...FOCUS_INSIDE },
  doneText: { fontSize: TEXT_SIZE.field, fontWeight: '700' },
});
