/*
 * Shows the chosen date in the user's locale and, below it, the tabs that switch between the day's
 * tasks and its focus history. It keeps no state: the open tab comes from the parent and a press
 * goes back to it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { TabSelector } from '@/components/ui/tabs';
import { SCREEN_EDGE, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { formatDateForLocale } from '@/domain/calendar/dateLabels';

/**
 * `as const` keeps the keys as literals, which the type below is made from. The month view treats
 * any key other than `tasks` as the history, so a third tab needs a branch there.
 */
const TABS = [
  { key: 'tasks', labelKey: 'calendar.tab_tasks' },
  { key: 'focus_history', labelKey: 'calendar.tab_focus_history' },
] as const;

export type DayTab = (typeof TABS)[number]['key'];

interface Props {
  date: string;
  tab: DayTab;
  onTabChange: (tab: DayTab) => void;
}

/** Below a month: the day that is chosen in it, and what is shown of it. */
export function DayHeading({ date, tab, onTabChange }: Props) {
  const { t, locale } = useLocalization();
  const { colors } = useThemeContext();
  return (
    <View style={styles.heading}>
      <Text accessibilityRole="header" style={[styles.date, { color: colors.text }]}>
        {formatDateForLocale(date, locale)}
      </Text>
      <TabSelector activeTab={tab} onTabChange={onTabChange} t={t} tabs={TABS} />
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { marginHorizontal: SCREEN_EDGE, marginTop: SPACE.s, marginBottom: SPACE.m },
  date: { fontSize: TEXT_SIZE.title, fontWeight: '600' },
});
