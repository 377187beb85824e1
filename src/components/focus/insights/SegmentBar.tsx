import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { SegmentedTabs } from '@/components/ui/tabs';
import { SPACE, useThemeContext } from '@/components/ui/theme';
import type { Timeframe } from '@/domain/focus/insights/periods';

interface Props<Option extends Timeframe> {
  title: string;
  value: Option;
  options: readonly Option[];
  onChange: (option: Option) => void;
}

/** Heads the cards that show the chosen length of time. */
export function SegmentBar<Option extends Timeframe>({ title, ...tabs }: Props<Option>) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const labels: Record<Timeframe, string> = {
    day: t('focus.insights.segment_day'),
    week: t('focus.insights.segment_week'),
    month: t('focus.insights.segment_month'),
    year: t('focus.insights.segment_year'),
  };
  return (
    <View style={styles.bar}>
      <Text role="heading" style={[styles.title, { color: colors.text }]}>
        {title}
      </Text>
      <SegmentedTabs {...tabs} labels={labels} style={styles.tabs} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SPACE.s },
  title: { flexGrow: 1, fontSize: 17, fontWeight: '600' },
  tabs: { flexGrow: 1, flexBasis: 200, maxWidth: 260 },
});
