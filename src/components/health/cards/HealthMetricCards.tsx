/*
 * Turns the chosen card ids into rows of cards filled with today's figures. `healthCardRows`
 * decides which cards share a row, and `draw` picks the component for each id. Ids with a figure
 * of their own have a case in `draw`, and the others are grids whose content is found through
 * `SECTIONS`. The data comes in through props, and missing values turn into hints instead of
 * hiding the card.
 */
import { StyleSheet, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { SPACE } from '@/components/ui/theme';
import { buildActivityMetricSections, type SectionName } from '@/domain/health/activitySections';
import type { CycleSettings } from '@/domain/health/cycle';
import { buildCyclePhases, computeCycleStatus } from '@/domain/health/cycleStatus';
import { type HealthCardId, healthCardRows, isHalf } from '@/domain/health/healthCards';
import { formatSleep, groupedNumber } from '@/domain/health/healthFormats';
import { SLEEP_TARGET_MIN, STEP_TARGET } from '@/domain/health/targets';
import type { HealthDashboard } from '@/hooks/health/useHealthDashboard';
import { SLEEP_COLOR, STEP_COLOR } from '../activity/activityColors';
import { MetricGridCard } from '../activity/MetricGridCard';
import { MoodCard } from '../activity/MoodCard';
import { CycleRing } from '../cycle/CycleRing';
import { HrvRing } from './HrvRing';
import { MetricCard } from './MetricCard';
import { RingCard } from './RingCard';

/**
 * The order of `cardIds` is the order on the screen. `cycleSettings` is null as long as there are
 * none, and the cycle card then shows a hint to set it up.
 */
interface Props {
  cardIds: readonly HealthCardId[];
  activity: HealthDashboard['activity'];
  today: string;
  cycleSettings: CycleSettings | null;
  onOpenActivity: () => void;
  onOpenSleep: () => void;
  onOpenCycle: () => void;
}

/** The cards that the user has chosen, in their order. */
export function HealthMetricCards({ cardIds, activity, today, cycleSettings, ...props }: Props) {
  const { t, locale } = useLocalization();
  const { overview, steps, activeCalories, sleepMinutes, hrvToday, hrvDelta, watchSynced } = activity;
  // The grid sections are only read by the default case of `draw`. Without a grid card among the
  // ids, null is passed instead of the overview, as nobody will look at the result.
  const hasGrids = cardIds.some((id) => id in SECTIONS);
  const sections = buildActivityMetricSections(hasGrids ? overview : null, today, t, locale);
  // Shared by the step, sleep and HRV cards when they have no value. It tells apart a synced watch
  // without data for today and a watch still to be connected.
  const missing = t(watchSynced ? 'health.cards.no_data_today_hint' : 'health.cards.connect_watch_hint');
  const target = groupedNumber(STEP_TARGET);

  // Called while rendering and not used as a component, so it must not call hooks itself.
  const draw = (id: HealthCardId) => {
    const title = t(`health.cards.sections.${id}`);
    switch (id) {
      // Zero steps count as no data: the card shows "--" without a unit, and the hint as its
      // subtitle. `progress` is a share of the target and isn't capped here, so half as many steps
      // again as the target give 1.5.
      case 'activity':
        return (
          <MetricCard
            icon="walk"
            family="rounded"
            color={STEP_COLOR}
            title={title}
            value={steps > 0 ? groupedNumber(steps) : '--'}
            unit={steps > 0 ? t('health.units.steps') : ''}
            progress={steps / STEP_TARGET}
            subtitle={
              steps > 0
                ? t('health.cards.activity_subtitle', { target, kcal: Math.round(activeCalories) })
                : missing
            }
            onPress={props.onOpenActivity}
          />
        );
      case 'sleep':
        return (
          <MetricCard
            icon="moon-o"
            color={SLEEP_COLOR}
            title={title}
            value={formatSleep(sleepMinutes)}
            progress={sleepMinutes / SLEEP_TARGET_MIN}
            subtitle={sleepMinutes > 0 ? t('health.cards.sleep_target') : missing}
            onPress={props.onOpenSleep}
          />
        );
      case 'hrv': {
        // A negative number brings its own sign and the others get a plus: -4 gives "-4", 5 gives
        // "+5" and 0 gives "+0". Null gives `false`, which the next line uses to fall back to the
        // card's description.
        const change = hrvDelta !== null && { delta: hrvDelta < 0 ? `${hrvDelta}` : `+${hrvDelta}` };
        const known = change ? t('health.cards.hrv_delta', change) : t('health.cards.descs.hrv');
        return (
          <RingCard title={title} caption={hrvToday === null ? missing : known}>
            <HrvRing value={hrvToday} />
          </RingCard>
        );
      }
      case 'cycle':
        return <CycleCard title={title} settings={cycleSettings} today={today} onPress={props.onOpenCycle} />;
      case 'mood':
        return <MoodCard entries={overview?.moodToday ?? []} emptyHint={t('health.cards.mood_empty')} />;
      // An id without a case above needs an entry in `SECTIONS`, or it has no section to look up
      // here.
      default:
        return (
          <MetricGridCard
            title={title}
            items={sections[SECTIONS[id]]}
            emptyHint={t('health.cards.grid_empty')}
          />
        );
    }
  };
  // A half-width card alone in its row gets an empty place beside it, so that it doesn't stretch
  // to the full width. A full-width card alone gets none and fills the row.
  return healthCardRows(cardIds).map((row) => (
    <View key={row.join()} style={styles.row}>
      {row.map((id) => (
        <View key={id} style={styles.place}>
          {draw(id)}
        </View>
      ))}
      {row.length === 1 && row.every(isHalf) ? <View style={styles.place} /> : null}
    </View>
  ));
}

/**
 * Maps card ids to the names of the sections they show. It doubles as the list of grid cards,
 * since `hasGrids` tests ids against its keys.
 */
const SECTIONS = {
  today_extras: 'todayExtras',
  cardio: 'cardio',
  body: 'body',
  mobility: 'mobility',
  running: 'running',
  metabolic: 'metabolic',
  life: 'life',
} as const satisfies Partial<Record<HealthCardId, SectionName>>;

interface CycleCardProps {
  title: string;
  settings: CycleSettings | null;
  today: string;
  onPress: () => void;
}

/**
 * Shows the cycle as a ring with a caption. The status is worked out from the settings and today's
 * date on each render.
 */
function CycleCard({ title, settings, today, onPress }: CycleCardProps) {
  const { t } = useLocalization();
  const status = settings && computeCycleStatus(settings, today);
  // Three cases in order: no status asks for setup, a running period names its day, and otherwise
  // the days until the next one are given. The same number goes in as both `days` and `count`.
  const caption = !status
    ? t('health.cycle.setup_hint')
    : status.inPeriod
      ? t('health.cycle.period_day', { day: status.dayOfCycle })
      : t('health.cards.cycle_predict', {
          days: status.daysUntilNextPeriod,
          count: status.daysUntilNextPeriod,
        });
  // Without settings the ring still appears, drawn for 28 days with no phases and no marked day.
  return (
    <RingCard title={title} caption={caption} onPress={onPress}>
      <CycleRing
        size={104}
        stroke={12}
        cycleLength={settings?.cycleLength ?? 28}
        phases={settings && status ? buildCyclePhases(settings) : []}
        day={status?.dayOfCycle}
      />
    </RingCard>
  );
}

/**
 * `place` gives each card in a row, and the empty place, an equal share of the width.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SPACE.m },
  place: { flex: 1 },
});
