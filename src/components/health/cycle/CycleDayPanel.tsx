import { useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { FOCUS_INSIDE, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { parseDateKey } from '@/domain/calendar/dateKeys';
import type { CycleStatus } from '@/domain/health/cycleStatus';
import { written } from '@/domain/time/dateTexts';
import { HealthCard } from '../HealthCard';
import { CycleDayLog, type CycleDayLogProps } from './CycleDayLog';
import { dayText } from './CycleRingCard';
import { PhaseChip } from './PhaseChip';

interface CycleDayPanelProps extends CycleDayLogProps {
  day: string;
  status: CycleStatus | null;
  /** Days to come can only be read. */
  canEdit: boolean;
}

/** A day of the calendar, and what can be logged of it. */
export function CycleDayPanel({ day, status, canEdit, ...log }: CycleDayPanelProps) {
  const { t, locale } = useLocalization();
  const { colors } = useThemeContext();
  const [isOpen, setIsOpen] = useState(true);
  const toggle = () => {
    log.note.save();
    setIsOpen(!isOpen);
  };
  const title = written(parseDateKey(day), locale, { weekday: 'short', month: 'long', day: 'numeric' });
  return (
    <HealthCard>
      <Pressable
        role="button"
        disabled={!canEdit}
        {...(canEdit && { 'aria-expanded': isOpen })}
        hitSlop={4}
        onPress={toggle}
        style={({ pressed }) => [styles.header, pressed && styles.pressed]}
      >
        <Text style={[styles.title, { color: colors.text }]}>{title}</Text>
        {status ? <PhaseChip phase={status.phase} /> : null}
        {canEdit ? (
          <Glyph
            family="rounded"
            name={isOpen ? 'chevron-up' : 'chevron-down'}
            size={18}
            color={colors.textSecondary}
          />
        ) : null}
      </Pressable>
      {status ? (
        <Text style={[styles.small, { color: colors.textSecondary }]}>
          {`${dayText(status, t)} · ${t('health.cards.cycle_predict', { days: status.daysUntilNextPeriod, count: status.daysUntilNextPeriod })}`}
        </Text>
      ) : null}
      {canEdit && isOpen ? <CycleDayLog key={day} {...log} /> : null}
    </HealthCard>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s, minHeight: 32, ...FOCUS_INSIDE },
  pressed: { opacity: 0.6 },
  title: { flex: 1, fontSize: TEXT_SIZE.field, fontWeight: '700' },
  small: { fontSize: TEXT_SIZE.small },
});
