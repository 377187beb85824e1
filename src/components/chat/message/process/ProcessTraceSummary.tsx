import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { useThemeContext } from '@/components/ui/theme';
import type { ProcessTrace } from '@/domain/chat/liveProcess';
import { buildProcessSummary, formatProcessDuration, getProcessStepLabel } from '@/domain/chat/processTexts';
import { useRowState } from '../useRowState';
import { StepRow } from './StepRow';

interface ProcessTraceSummaryProps {
  rowKey?: string;
  process: ProcessTrace;
}

/** What the assistant did for a reply: one line, and its steps on demand. */
export function ProcessTraceSummary({ rowKey, process }: ProcessTraceSummaryProps) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const [expanded, setExpanded] = useRowState(rowKey, false);
  const summary = buildProcessSummary(process, t);
  return (
    <View>
      <Pressable
        role="button"
        aria-label={summary}
        aria-expanded={expanded}
        hitSlop={SLOP}
        onPress={() => setExpanded(!expanded)}
        style={({ pressed }) => [styles.header, pressed && styles.pressed]}
      >
        <Text numberOfLines={1} style={[styles.summary, { color: colors.textSecondary }]}>
          {summary}
        </Text>
        <Glyph
          family="rounded"
          name={expanded ? 'chevron-down' : 'chevron-forward'}
          size={12}
          color={colors.textSecondary}
        />
      </Pressable>
      {expanded ? (
        <View style={[styles.steps, { borderLeftColor: colors.card.border }]}>
          {process.steps.map((step, place) => (
            <StepRow
              // biome-ignore lint/suspicious/noArrayIndexKey: a tool may have run twice, and no step moves.
              key={`${step.name}-${place}`}
              status={step.status}
              label={getProcessStepLabel(step, t)}
            >
              {step.durationMs && step.durationMs >= 1000 ? (
                <Text style={[styles.duration, { color: colors.textSecondary }]}>
                  {formatProcessDuration(step.durationMs, t)}
                </Text>
              ) : null}
            </StepRow>
          ))}
        </View>
      ) : null}
    </View>
  );
}

const SLOP = { top: 6, bottom: 6 };

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  pressed: { opacity: 0.6 },
  summary: { flexShrink: 1, fontSize: 13, lineHeight: 18 },
  steps: {
    gap: 4,
    marginTop: 4,
    marginLeft: 5,
    paddingLeft: 10,
    borderLeftWidth: StyleSheet.hairlineWidth,
  },
  duration: { fontSize: 12, opacity: 0.7 },
});
