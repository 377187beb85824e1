import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { DoodleIcon } from '@/components/ui/doodles';
import { useScrollEnd } from '@/components/ui/screen';
import { SPACE, useThemeContext } from '@/components/ui/theme';
import { GlassButton } from '@/components/ui/whatsNext';
import { useDeepFocusStart } from '@/hooks/tasks/useDeepFocusStart';
import type { TaskBreakdownResult } from '@/services/tasks/breakdownApi';
import { speakCached } from '@/services/voice/cachedSpeech';
import { stopSpeaking } from '@/services/voice/speech';
import { useSubtasks } from '@/store/tasks/subtasks';
import { updateTaskStatusLocalFirst } from '@/sync/tasks/taskStatus';
import { BreakdownStep } from './BreakdownStep';
import type { TaskBreakdownPalette } from './breakdownPalette';
import { taskBreakdownStyles } from './breakdownStyles';

interface Props {
  result: TaskBreakdownResult;
  palette: TaskBreakdownPalette;
  onNewTask: () => void;
}

/** A task in small steps, with a word to begin with. */
export function TaskBreakdownResultView({ result, palette, onNewTask }: Props) {
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  const { parentTask, coachTip } = result;
  const scrollEnd = useScrollEnd();
  const startFocus = useDeepFocusStart();
  const held = useSubtasks(parentTask.id);
  const steps = result.subtasks.map((step) => held.find(({ id }) => id === step.id) ?? step);
  const { solidBg, solidText, outline, text } = palette.button;
  const paper = [taskBreakdownStyles.paper, { backgroundColor: palette.paper }];

  useFocusEffect(
    useCallback(() => {
      if (coachTip) void speakCached(coachTip);
      return stopSpeaking;
    }, [coachTip]),
  );
  return (
    <>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[taskBreakdownStyles.edge, styles.content]}
      >
        <Animated.View entering={FadeIn.duration(400)} style={paper}>
          <Text style={[taskBreakdownStyles.label, { color: colors.textSecondary }]}>
            {t('task_breakdown.target_label')}
          </Text>
          <Text role="heading" style={[styles.title, { color: colors.text }]}>
            {parentTask.title}
          </Text>
        </Animated.View>
        <View style={paper}>
          <View style={styles.heading}>
            <Text style={[taskBreakdownStyles.label, { color: colors.textSecondary }]}>
              {t('task_breakdown.breakdown_label')}
            </Text>
            <View style={[styles.badge, { backgroundColor: solidBg }]}>
              <Text style={[styles.count, { color: solidText }]}>{steps.length}</Text>
            </View>
          </View>
          {steps.map((step, index) => (
            <BreakdownStep
              key={step.id}
              step={step}
              index={index}
              palette={palette}
              onToggle={() =>
                updateTaskStatusLocalFirst(step.id, step.status === 'COMPLETED' ? 'PENDING' : 'COMPLETED')
              }
            />
          ))}
        </View>
        {coachTip ? (
          <Animated.View entering={FadeIn.duration(500)}>
            <Pressable
              role="button"
              onPress={() => speakCached(coachTip)}
              style={({ pressed }) => [
                styles.tip,
                { backgroundColor: palette.tipBg },
                pressed && { opacity: 0.7 },
              ]}
            >
              <DoodleIcon name="bulb" size={30} dark={currentTheme === 'dark'} />
              <View style={styles.tipTexts}>
                <Text style={[styles.tipLabel, { color: colors.textSecondary }]}>
                  {t('task_breakdown.coach_tip')}
                </Text>
                <Text style={[styles.tipText, { color: colors.text }]}>{coachTip}</Text>
              </View>
            </Pressable>
          </Animated.View>
        ) : null}
        <Animated.Text
          entering={FadeIn.delay(200).duration(400)}
          style={[taskBreakdownStyles.message, styles.success, { color: palette.done }]}
        >
          {t('task_breakdown.decomposed_count', { count: steps.length })}
        </Animated.Text>
      </ScrollView>
      <View style={[taskBreakdownStyles.edge, styles.footer, { paddingBottom: scrollEnd }]}>
        <GlassButton
          variant="regular"
          size="medium"
          lines={2}
          icon="add"
          label={t('task_breakdown.new_task')}
          textColor={text}
          style={[styles.other, { borderColor: outline }]}
          onPress={onNewTask}
        />
        <GlassButton
          icon="play"
          label={t('task_breakdown.start_action')}
          tintColor={solidBg}
          onTintColor={solidText}
          style={styles.start}
          onPress={() => startFocus(parentTask)}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: SPACE.l, paddingTop: SPACE.l, paddingBottom: SPACE.xl },
  title: { marginTop: SPACE.s, fontSize: 24, lineHeight: 32, fontWeight: '700' },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  badge: {
    minWidth: 26,
    minHeight: 26,
    paddingHorizontal: SPACE.s,
    borderRadius: 13,
    alignItems: 'center',
    justifyContent: 'center',
  },
  count: { fontSize: 14, fontWeight: '700', fontVariant: ['tabular-nums'] },
  tip: { flexDirection: 'row', gap: SPACE.m, padding: SPACE.l, borderRadius: 20 },
  tipTexts: { flex: 1, gap: 2 },
  tipLabel: { fontSize: 13, lineHeight: 18, fontWeight: '600' },
  tipText: { fontSize: 15, lineHeight: 22 },
  success: { marginTop: 0 },
  // Side by side, or the main one above the other where they need the room.
  footer: { flexDirection: 'row', flexWrap: 'wrap-reverse', gap: SPACE.m, paddingTop: SPACE.m },
  other: { flexGrow: 1, maxWidth: '100%', minHeight: 56, borderWidth: 1.5, borderRadius: 28 },
  start: { flexGrow: 1.4 },
});
