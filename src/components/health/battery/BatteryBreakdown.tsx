import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { DoodleIcon, doodleLevelColor } from '@/components/ui/doodles';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import type { BodyBatteryDetail } from '@/domain/health/activity';
import { groupedNumber, hmFromISO, hoursAndMinutes } from '@/domain/health/healthFormats';
import type { Translate } from '@/i18n';
import { BreakdownRow } from './BreakdownRow';
import { PaperCard } from './PaperCard';

/** What the day has given and taken, down to what is left. */
export function BatteryBreakdown({ detail }: { detail: BodyBatteryDetail }) {
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  const { level, charge, recharge, drains, awakeHours, inputs } = detail;
  return (
    <PaperCard title={t('health.battery.breakdown_title')}>
      <BreakdownRow
        icon="moon"
        label={t('health.battery.charge_label')}
        sub={chargeText(detail, t)}
        value={charge}
        positive
      />
      <BreakdownRow
        icon="sun"
        label={t('health.battery.time_label')}
        sub={t('health.battery.time_sub', { hours: awakeHours })}
        value={drains.time}
      />
      <BreakdownRow
        icon="footprints"
        label={t('health.battery.activity_label')}
        sub={t('health.battery.activity_sub', {
          steps: groupedNumber(inputs.steps),
          min: inputs.exerciseMinutes,
        })}
        value={drains.activity}
      />
      <BreakdownRow
        icon="hourglass"
        label={t('health.battery.focus_label')}
        sub={t('health.battery.focus_sub', { min: inputs.focusMinutes })}
        value={drains.focus}
      />
      <BreakdownRow
        icon="sprout"
        label={t('health.battery.recharge_label')}
        sub={t('health.battery.recharge_sub', { min: inputs.mindfulMinutes })}
        value={recharge}
        positive
      />
      <View style={[styles.total, { borderColor: colors.divider }]}>
        <DoodleIcon name="battery" size={34} level={level} dark={currentTheme === 'dark'} />
        <Text style={[styles.label, { color: colors.text }]}>{t('health.battery.level_caption')}</Text>
        <Text style={[styles.level, { color: doodleLevelColor(level) }]}>{`${level}%`}</Text>
      </View>
    </PaperCard>
  );
}

function chargeText({ hasSleepData, inputs }: BodyBatteryDetail, t: Translate): string {
  if (!hasSleepData) return t('health.battery.charge_sub_default');
  const duration = hoursAndMinutes(inputs.sleepMinutes ?? 0);
  return inputs.sleepStart
    ? t('health.battery.charge_sub', { duration, bed: hmFromISO(inputs.sleepStart) })
    : t('health.battery.charge_sub_no_detail', { duration });
}

const styles = StyleSheet.create({
  total: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    marginTop: SPACE.xs,
    paddingTop: SPACE.m,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  label: { flex: 1, fontSize: TEXT_SIZE.body, fontWeight: '600' },
  level: { fontSize: TEXT_SIZE.title, fontWeight: '700', fontVariant: ['tabular-nums'] },
});
