import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { MonthHeader } from '@/components/ui/pickers/MonthHeader';
import { SPACE, TEXT_SIZE, useThemeContext, withAlpha } from '@/components/ui/theme';
import { parseDateKey } from '@/domain/calendar/dateKeys';
import { getMonthWeeks, isSameMonth } from '@/domain/calendar/months';
import { type CycleSettings, getCycleDayEntry } from '@/domain/health/cycle';
import { CYCLE_PHASE_COLORS, classifyCycleDay, latestPeriodStart } from '@/domain/health/cycleStatus';
import { WEEKDAY_KEYS } from '@/domain/health/pillboxWeek';
import { formatMonth } from '@/domain/time/dateTexts';
import { HealthCard } from '../HealthCard';
import { CycleDay } from './CycleDay';

interface Props {
  settings: CycleSettings;
  today: string;
  selectedDay: string;
  /** Any of its days. */
  month: string;
  onMove: (months: -1 | 1) => void;
  onDayPress: (day: string) => void;
}

/** A month with what was logged in it and what is likely to come. */
export function CycleCalendar({ settings, today, selectedDay, month, onMove, onDayPress }: Props) {
  const { t, locale } = useLocalization();
  const { colors } = useThemeContext();
  const title = formatMonth(parseDateKey(month), locale);
  // Once for all cells.
  const start = latestPeriodStart(settings, today);
  const tabStop = isSameMonth(selectedDay, month) ? selectedDay : month;
  return (
    <HealthCard>
      <MonthHeader caption={title} open={{ previous: true, next: true }} onMove={onMove} />
      <View style={styles.week} aria-hidden importantForAccessibility="no-hide-descendants">
        {WEEKDAY_KEYS.map((day) => (
          <Text
            key={day}
            maxFontSizeMultiplier={1.3}
            style={[styles.cell, styles.weekday, { color: colors.textSecondary }]}
          >
            {t(`health.weekdays_min.${day}`)}
          </Text>
        ))}
      </View>
      <View role="radiogroup" aria-label={title}>
        {getMonthWeeks(month).map((week) => (
          <View key={week[0]} style={styles.week}>
            {week.map((day) =>
              isSameMonth(day, month) ? (
                <CycleDay
                  key={day}
                  day={day}
                  kind={classifyCycleDay(settings, day, today, start)}
                  hasNotes={hasNotes(settings, day)}
                  today={today}
                  isSelected={day === selectedDay}
                  isTabStop={day === tabStop}
                  onPress={onDayPress}
                />
              ) : (
                <View key={day} style={styles.cell} />
              ),
            )}
          </View>
        ))}
      </View>
      <View style={styles.legend}>
        <LegendItem color={MENSTRUAL} text={t('health.cycle.phases.menstrual')} />
        <LegendItem color={withAlpha(MENSTRUAL, 0x2e)} text={t('health.cycle.legend_predicted')} />
        <LegendItem isDot color={CYCLE_PHASE_COLORS.ovulation} text={t('health.cycle.phases.ovulation')} />
      </View>
      {Object.keys(settings.days).length > 0 ? null : (
        <Text style={[styles.small, { color: colors.textSecondary }]}>{t('health.cycle.calendar_hint')}</Text>
      )}
    </HealthCard>
  );
}

const MENSTRUAL = CYCLE_PHASE_COLORS.menstrual;

function hasNotes(settings: CycleSettings, day: string): boolean {
  const { symptoms, note } = getCycleDayEntry(settings, day);
  return symptoms.length > 0 || note !== '';
}

function LegendItem({ color, text, isDot = false }: { color: string; text: string; isDot?: boolean }) {
  const { colors } = useThemeContext();
  return (
    <View style={styles.legendItem}>
      <View style={[isDot ? styles.dot : styles.swatch, { backgroundColor: color }]} />
      <Text style={[styles.small, { color: colors.textSecondary }]}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  week: { flexDirection: 'row' },
  cell: { flex: 1 },
  weekday: { paddingVertical: 4, textAlign: 'center', fontSize: TEXT_SIZE.tiny },
  legend: { flexDirection: 'row', flexWrap: 'wrap', columnGap: SPACE.l, rowGap: SPACE.xs },
  legendItem: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  swatch: { width: 14, height: 14, borderRadius: 7 },
  dot: { width: 6, height: 6, borderRadius: 3 },
  small: { fontSize: TEXT_SIZE.tiny, lineHeight: 18 },
});
