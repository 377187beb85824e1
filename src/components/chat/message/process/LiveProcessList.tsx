import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { MOTION_DURATION, useReduceMotion } from '@/components/ui/motion';
import type { LiveProcess } from '@/domain/chat/liveProcess';
import { getLiveStepLabel } from '@/domain/chat/processTexts';
import { StepRow } from './StepRow';

interface LiveProcessListProps {
  live: LiveProcess;
  /** The reply itself has begun. */
  hasText: boolean;
}

/** What the assistant is doing while its reply comes, step by step. */
export function LiveProcessList({ live: { steps, thinking }, hasText }: LiveProcessListProps) {
  const { t } = useLocalization();
  const still = useReduceMotion();
  const isWriting = !hasText && steps.length > 0 && steps.every(({ status }) => status !== 'running');
  return (
    <View aria-live="polite" style={styles.list}>
      {thinking && steps.length === 0 ? <StepRow status="running" label={thinking} /> : null}
      {steps.map(({ name, status }, place) => (
        <Animated.View
          // biome-ignore lint/suspicious/noArrayIndexKey: a tool may run twice, and no step moves.
          key={`${name}-${place}`}
          entering={still ? undefined : APPEARING}
        >
          <StepRow status={status} label={getLiveStepLabel(name, t)} isCurrent={status === 'running'} />
        </Animated.View>
      ))}
      {isWriting ? <StepRow status="running" label={t('chat.process.writing_reply')} /> : null}
    </View>
  );
}

const APPEARING = FadeIn.duration(MOTION_DURATION.enter);

const styles = StyleSheet.create({ list: { gap: 4 } });
