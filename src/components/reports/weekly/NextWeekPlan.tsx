import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { SolidGlyph } from '@/components/ui/glyphs/SolidGlyph';
import { RADIUS, SPACE, useInk, useThemeContext } from '@/components/ui/theme';
import type { ReportPriority, WeeklyReportContent } from '@/domain/reports/weeklyReport';
import { FigureStrip } from './FigureStrip';
import { pageText } from './pageText';

/** What the coming week brings, and what the assistant advises. */
export function NextWeekPlan({ plan }: { plan: WeeklyReportContent['nextWeek'] }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { summary, schedule, goals, suggestions, reminder } = plan;
  const paler = { color: colors.textSecondary };
  return (
    <>
      {summary ? (
        <Text selectable style={[pageText.prose, { color: colors.text }]}>
          {summary}
        </Text>
      ) : null}

      {schedule.length > 0 ? <Label text={t('weekly_report.subsection.schedule')} /> : null}
      {schedule.map(({ day, tasks }) => (
        <View key={day} style={styles.day}>
          <DayHead day={day} />
          {(tasks ?? []).map(({ task, project, priority }, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the page never changes
            <Line key={place} priority={priority} text={task}>
              {project ? <Text style={paler}>{` · ${project}`}</Text> : null}
            </Line>
          ))}
        </View>
      ))}

      {goals.length > 0 ? <Label text={t('weekly_report.subsection.goals')} /> : null}
      <FigureStrip
        figures={goals.map(({ icon, color, value, label }) => ({
          value,
          label,
          head: <SolidGlyph name={icon} size={15} color={color} />,
        }))}
      />

      {suggestions.length > 0 ? <Label text={t('weekly_report.subsection.suggestions')} /> : null}
      <View style={styles.suggestions}>
        {suggestions.map(({ priority, text }) => (
          <Line key={text} priority={priority} text={text} />
        ))}
      </View>

      {reminder ? (
        <View style={[styles.reminder, { borderColor: colors.card.border }]}>
          <SolidGlyph name="heart" size={14} color="#EC4899" />
          <Text selectable style={[pageText.aside, styles.words, paler]}>
            {reminder}
          </Text>
        </View>
      ) : null}
    </>
  );
}

function Label({ text }: { text: string }) {
  const { colors } = useThemeContext();
  return <Text style={[pageText.subsection, styles.label, { color: colors.textSecondary }]}>{text}</Text>;
}

function DayHead({ day }: { day: string }) {
  const { colors } = useThemeContext();
  const ink = useInk();
  return (
    <View style={styles.dayHead}>
      <Text style={[pageText.day, { color: ink(colors.tint) }]}>{day}</Text>
      <View style={[styles.rule, { backgroundColor: colors.card.border }]} />
    </View>
  );
}

interface LineProps {
  priority: ReportPriority;
  text: string;
  children?: React.ReactNode;
}

/** Words behind a dot, which says how much they matter. */
function Line({ priority, text, children }: LineProps) {
  const { colors } = useThemeContext();
  const dot = { high: '#EF4444', medium: '#F59E0B', low: undefined }[priority] ?? colors.textSecondary;
  return (
    <View style={styles.line}>
      <View style={[styles.dot, { backgroundColor: dot }]} />
      <Text selectable style={[pageText.line, styles.words, { color: colors.text }]}>
        {text}
        {children}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  label: { marginTop: SPACE.xl, marginBottom: SPACE.m },
  day: { marginBottom: SPACE.m },
  dayHead: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m, marginBottom: SPACE.xs },
  rule: { flex: 1, height: 1 },
  line: { flexDirection: 'row', gap: SPACE.s },
  words: { flex: 1 },
  dot: { width: 6, height: 6, marginTop: 9, borderRadius: 3 },
  suggestions: { gap: SPACE.m },
  reminder: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    marginTop: SPACE.xl,
    padding: SPACE.l,
    borderWidth: 1,
    borderRadius: RADIUS.small,
  },
});
