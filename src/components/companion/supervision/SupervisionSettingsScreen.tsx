/*
 * Lets the user switch supervision on or off, set how often it asks and, while it is on, choose
 * the task. useSupervision holds the config, and both the switch and the slider send it a partial
 * change with the key of the toast to show. While a change is being saved, both controls are
 * disabled, so two changes made here can't overlap.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { OneRecordScreen } from '@/components/shell/OneRecordScreen';
import { SettingsFootnote, SettingsSwitchRow } from '@/components/ui/settings';
import { Slider } from '@/components/ui/slider';
import { RADIUS, SCREEN_EDGE, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { intervalPosition, newInterval, SUPERVISION_INTERVALS } from '@/domain/companion/supervision';
import type { SupervisionConfig } from '@/domain/home/ritual';
import { useSupervision } from '@/hooks/companion/useSupervision';
import { SupervisedTaskCard } from './SupervisedTaskCard';

/** Lets the assistant watch over one task, and says how often it may ask. */
export function SupervisionSettingsScreen() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  // change takes only the fields that differ: switching off sends enabled as false with the key
  // 'supervision.toast_disabled' and doesn't mention the interval.
  const { config, load, isSaving, change } = useSupervision();
  const quiet = [styles.text, { color: colors.textSecondary }];
  return (
    <OneRecordScreen load={load} onRefresh={load.refresh}>
      {() =>
        config && (
          <>
            <View style={[styles.card, { backgroundColor: colors.card.background }]}>
              <SettingsSwitchRow
                last
                icon="eye-outline"
                label={t('supervision.title')}
                value={config.enabled}
                disabled={isSaving}
                onChange={(enabled) =>
                  void change(
                    { enabled },
                    enabled ? 'supervision.toast_enabled' : 'supervision.toast_disabled',
                  )
                }
              />
            </View>
            <Frequency
              config={config}
              isSaving={isSaving}
              onChange={(intervalMinutes) =>
                void change({ intervalMinutes }, 'supervision.toast_intensity_updated')
              }
            />
            {config.enabled ? <SupervisedTaskCard /> : null}
            <View style={styles.explanation}>
              <Text style={quiet}>{t('supervision.description_1')}</Text>
              <Text style={quiet}>{t('supervision.description_2')}</Text>
            </View>
          </>
        )
      }
    </OneRecordScreen>
  );
}

/**
 * onChange speaks in minutes. The slider's positions stay inside Frequency, so the parent needn't
 * know the list of intervals.
 */
interface FrequencyProps {
  config: SupervisionConfig;
  isSaving: boolean;
  onChange: (minutes: number) => void;
}

/**
 * Translates between the config's minutes and the slider's steps: intervalPosition leads from
 * minutes to a position, newInterval from a released position back to minutes. It stays visible
 * when supervision is off, but faint and disabled, so the chosen frequency can still be read.
 */
function Frequency({ config: { enabled, intervalMinutes }, isSaving, onChange }: FrequencyProps) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const position = intervalPosition(intervalMinutes);
  // If no interval stands at that position, the wording falls back to medium instead of building a
  // key from undefined.
  const valueText = t(`supervision.intensity_${SUPERVISION_INTERVALS[position]?.name ?? 'medium'}`);
  // Runs when the slider is let go, so dragging across several steps saves once and not at every
  // step.
  const release = (next: number) => {
    const minutes = newInterval(next, intervalMinutes);
    // newInterval is also given the present minutes and may return nothing to save; a falsy result
    // then ends here, without a request or a toast.
    if (minutes) onChange(minutes);
  };
  // Positions count from 0, so the highest is one less than the number of intervals: three of them
  // would give 0, 1 and 2. The ticks come from the same list in the same order, and so match the
  // steps.
  return (
    <View style={!enabled && styles.faint}>
      <View style={[styles.card, styles.frequency, { backgroundColor: colors.card.background }]}>
        <View style={styles.head}>
          <Text style={[styles.title, { color: colors.text }]}>{t('supervision.intensity_title')}</Text>
          <Text style={[styles.value, { color: colors.textSecondary }]}>{valueText}</Text>
        </View>
        <Slider
          label={t('supervision.intensity_title')}
          valueText={valueText}
          value={position}
          min={0}
          max={SUPERVISION_INTERVALS.length - 1}
          step={1}
          disabled={!enabled || isSaving}
          onRelease={release}
        />
        <View style={styles.ticks}>
          {SUPERVISION_INTERVALS.map(({ name }) => (
            <Text key={name} style={[styles.tick, { color: colors.textSecondary }]}>
              {t(`supervision.intensity_${name}_tick`)}
            </Text>
          ))}
        </View>
      </View>
      <View style={styles.note}>
        <SettingsFootnote text={t('supervision.intensity_hint')} />
      </View>
    </View>
  );
}

/**
 * Clipping keeps the switch row inside the card's rounded corners. The note's negative margin
 * widens it by SCREEN_EDGE on both sides, and space-between puts the first and last ticks at the
 * two ends of the slider's row.
 */
const styles = StyleSheet.create({
  card: { borderRadius: RADIUS.card, overflow: 'hidden' },
  faint: { opacity: 0.5 },
  frequency: { gap: SPACE.xs, padding: SPACE.l },
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SPACE.s },
  title: { flexGrow: 1, fontSize: TEXT_SIZE.body, fontWeight: '600' },
  value: { fontSize: 14 },
  ticks: { flexDirection: 'row', justifyContent: 'space-between' },
  tick: { fontSize: TEXT_SIZE.tiny },
  note: { marginHorizontal: -SCREEN_EDGE },
  explanation: { gap: SPACE.s, marginHorizontal: SPACE.xs },
  text: { fontSize: TEXT_SIZE.small, lineHeight: 19 },
});
