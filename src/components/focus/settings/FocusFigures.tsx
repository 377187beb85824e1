import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Spinner } from '@/components/shell/Spinner';
import { SettingsSection } from '@/components/ui/settings';
import { fittingSize, SCREEN_EDGE, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { heldFigures } from '@/domain/focus/heldFigures';
import { useToday } from '@/hooks/calendar/useToday';
import { useFocusData } from '@/hooks/focus/useFocusData';
import { useFocusHistoryStore } from '@/store/focus/focusHistory';

/** All focus there has ever been. */
export function FocusFigures() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { width } = useWindowDimensions();
  const room = (width - 2 * SCREEN_EDGE - 2 * SPACE.l - 2 * SPACE.s) / 3;
  const { focusData, loading } = useFocusData();
  const held = heldFigures(
    useFocusHistoryStore((state) => state.records),
    useToday(),
  );
  const { totalFocusTime, completedSessions, currentStreak } =
    focusData.completedSessions > 0 ? focusData : held;
  const hours = `${Math.floor(totalFocusTime / 3600)} ${t('focus.settings.hours_unit')}`;
  const figures = [
    [t('focus.settings.total_focus_time'), hours],
    [t('focus.settings.completed_sessions'), completedSessions],
    [t('focus.settings.current_streak'), currentStreak],
  ] as const;
  return (
    <SettingsSection title={t('focus.settings.stats_section')}>
      {loading && completedSessions === 0 ? (
        <Spinner size="small" color={colors.textSecondary} style={styles.loading} />
      ) : (
        <View style={styles.figures}>
          {figures.map(([label, value]) => (
            <View key={label} style={styles.figure}>
              <Text
                numberOfLines={1}
                style={[
                  styles.value,
                  {
                    color: colors.text,
                    fontSize: fittingSize(String(value), room, TEXT_SIZE.large, TEXT_SIZE.tiny),
                  },
                ]}
              >
                {value}
              </Text>
              <Text style={[styles.label, { color: colors.textSecondary }]}>{label}</Text>
            </View>
          ))}
        </View>
      )}
    </SettingsSection>
  );
}

const styles = StyleSheet.create({
  loading: { height: 88 },
  figures: { flexDirection: 'row', gap: SPACE.s, minHeight: 88, padding: SPACE.l },
  figure: { flex: 1, alignItems: 'center', gap: SPACE.xs },
  value: { fontWeight: '700', fontVariant: ['tabular-nums'] },
  label: { fontSize: TEXT_SIZE.tiny, textAlign: 'center' },
});
