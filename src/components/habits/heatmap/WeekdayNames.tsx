import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { dynamicKey } from '@/i18n';

/** Monday to Sunday. */
const WEEKDAYS = [1, 2, 3, 4, 5, 6, 0];

/** Over the columns of a week or a month. */
export function WeekdayNames() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  return (
    <View aria-hidden importantForAccessibility="no-hide-descendants" style={weekStyles.row}>
      {WEEKDAYS.map((weekday) => (
        <Text
          key={weekday}
          numberOfLines={1}
          maxFontSizeMultiplier={1.2}
          style={[weekStyles.name, { color: colors.textSecondary }]}
        >
          {t(dynamicKey('habits.detail.weekdays', weekday))}
        </Text>
      ))}
    </View>
  );
}

export const weekStyles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 4 },
  name: { flex: 1, fontSize: TEXT_SIZE.tiny, fontWeight: '500', textAlign: 'center' },
});
