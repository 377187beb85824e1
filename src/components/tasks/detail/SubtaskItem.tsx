import { useEffect, useRef } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import {
  CelebrationParticle,
  celebrationStyles,
  NiceText,
  PARTICLE_COLORS,
} from '@/components/focus/celebration';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { FOCUS_INSIDE, RADIUS, SPACE, useThemeContext, withAlpha } from '@/components/ui/theme';
import type { Task, TaskStatus } from '@/domain/tasks/task';
import { clock } from '@/platform/clock';

interface SubtaskItemProps {
  subtask: Task;
  isCelebrating?: boolean;
  toggleEnabled?: boolean;
  /** Gets the status as it is before the change. */
  onToggleStatus: (id: number, status: TaskStatus) => void;
  onCelebrationEnd?: () => void;
  /** Two taps on the text; given it, a single one waits for the second. */
  onDoubleTapText?: () => void;
}

const SECOND_TAP_MS = 300;

/** A step of a task: a tap ticks it, two taps on its text lead to the editor. */
export function SubtaskItem(props: SubtaskItemProps) {
  const { subtask, isCelebrating = false, toggleEnabled = true, onToggleStatus, onDoubleTapText } = props;
  const { id, title, description, status } = subtask;
  const { colors } = useThemeContext();
  const isDone = status === 'COMPLETED';
  const toggle = () => onToggleStatus(id, status);
  const tapText = useTextTaps(() => toggleEnabled && toggle(), onDoubleTapText);
  const sign = isDone ? colors.status.success : colors.text;
  return (
    <View style={styles.place}>
      <View style={[styles.row, { backgroundColor: withAlpha(colors.text, isDone ? 0x06 : 0x0a) }]}>
        <Pressable
          role="checkbox"
          aria-checked={isDone}
          aria-label={title}
          disabled={!toggleEnabled}
          onPress={toggle}
          style={({ pressed }) => [
            styles.press,
            pressed && { backgroundColor: withAlpha(colors.text, 0x08) },
          ]}
        />
        <View style={styles.sign}>
          <Glyph
            name={isDone ? 'check-square-o' : 'square-o'}
            size={20}
            color={toggleEnabled ? sign : colors.textSecondary}
          />
        </View>
        <Pressable
          // Those who can't tap twice have the row itself, and the button below the list.
          tabIndex={-1}
          aria-hidden
          importantForAccessibility="no-hide-descendants"
          onPress={tapText}
          style={styles.texts}
        >
          <Text
            style={[
              styles.title,
              { color: isDone ? colors.textSecondary : colors.text },
              isDone && styles.done,
            ]}
          >
            {title}
          </Text>
          {description ? (
            <Text style={[styles.description, { color: colors.text, opacity: isDone ? 0.6 : 0.8 }]}>
              {description}
            </Text>
          ) : null}
        </Pressable>
        {isCelebrating ? <Sparks /> : null}
      </View>
      {isCelebrating ? <Praise onEnd={props.onCelebrationEnd} /> : null}
    </View>
  );
}

/** With a second tap in store, the first one counts once that hasn't come. */
function useTextTaps(onSingle: () => void, onDouble?: () => void): () => void {
  const waiting = useRef<ReturnType<typeof clock.setTimeout> | null>(null);
  useEffect(() => () => clock.clearTimeout(waiting.current), []);
  return () => {
    if (!onDouble) return onSingle();
    if (waiting.current) {
      clock.clearTimeout(waiting.current);
      waiting.current = null;
      return onDouble();
    }
    waiting.current = clock.setTimeout(() => {
      waiting.current = null;
      onSingle();
    }, SECOND_TAP_MS);
  };
}

function Praise({ onEnd }: { onEnd?: () => void }) {
  const { t } = useLocalization();
  return <NiceText text={t('tasks.detail.nice_job')} onComplete={() => onEnd?.()} />;
}

function Sparks() {
  return (
    <View style={[celebrationStyles.particlesContainer, styles.sparks]}>
      {PARTICLE_COLORS.map((_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
        <CelebrationParticle key={index} index={index} delay={100 * index} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { marginBottom: SPACE.xs },
  row: {
    flexDirection: 'row',
    gap: SPACE.m,
    minHeight: 48,
    paddingHorizontal: SPACE.m,
    borderRadius: RADIUS.small,
  },
  press: { ...StyleSheet.absoluteFill, borderRadius: RADIUS.small, ...FOCUS_INSIDE },
  sign: { pointerEvents: 'none', width: 20, height: 48, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, justifyContent: 'center', gap: 3, paddingVertical: 13 },
  title: { fontSize: 15, lineHeight: 22, fontWeight: '500' },
  done: { textDecorationLine: 'line-through' },
  description: { fontSize: 13, lineHeight: 19 },
  sparks: { overflow: 'hidden', borderRadius: RADIUS.small },
});
