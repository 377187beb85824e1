import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { FOCUS_INSIDE, withAlpha } from '@/components/ui/theme';
import { twoDigits } from '@/domain/time/wallTime';
import type { ClockColors } from './ClockFace';
import type { ClockStage } from './clockRules';

interface ClockReadoutProps {
  hour: number;
  minute: number;
  stage: ClockStage;
  onStageChange: (stage: ClockStage) => void;
  colors: ClockColors;
}

/** The time in digits: a tap chooses which part the face sets. */
export function ClockReadout(props: ClockReadoutProps) {
  const { hour, minute, colors } = props;
  return (
    <View role="tablist" style={styles.time}>
      <TimePart {...props} part="hour" digits={twoDigits(hour)} />
      <Text aria-hidden maxFontSizeMultiplier={1.2} style={[styles.digits, { color: colors.text }]}>
        :
      </Text>
      <TimePart {...props} part="minute" digits={twoDigits(minute)} />
    </View>
  );
}

interface TimePartProps extends ClockReadoutProps {
  part: ClockStage;
  digits: string;
}

function TimePart({ part, digits, stage, onStageChange, colors }: TimePartProps) {
  const { t } = useLocalization();
  const { blue } = colors.accent;
  const current = part === stage;
  return (
    <Pressable
      role="tab"
      aria-label={`${t(`controls.${part}`)}: ${digits}`}
      aria-selected={current}
      onPress={() => onStageChange(part)}
      style={[styles.part, current && { backgroundColor: withAlpha(blue, 0x20) }]}
    >
      <Text maxFontSizeMultiplier={1.2} style={[styles.digits, { color: current ? blue : colors.text }]}>
        {digits}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  time: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  part: { minHeight: 62, justifyContent: 'center', borderRadius: 12, paddingHorizontal: 8, ...FOCUS_INSIDE },
  digits: { fontSize: 40, fontWeight: '600', fontVariant: ['tabular-nums'] },
});
