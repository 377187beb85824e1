import { Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { DoodleIcon, type DoodleName } from '@/components/ui/doodles';
import { chosenState } from '@/components/ui/keyboard';
import {
  SCREEN_EDGE,
  sizeForWords,
  type ThemeColors,
  useThemeContext,
  withAlpha,
} from '@/components/ui/theme';
import type { StatusFilter } from '@/domain/tasks/taskFilterState';
import type { TaskStatsSummary } from '@/domain/tasks/taskStats';
import type { MessageKey } from '@/i18n';

interface Props {
  stats: TaskStatsSummary;
  iconSize: number;
  activeFilter: StatusFilter;
  onFilterChange: (status: StatusFilter) => void;
}

interface StatCard {
  status: StatusFilter;
  label: MessageKey;
  icon: DoodleName;
  count: (stats: TaskStatsSummary) => number;
  tint: (colors: ThemeColors) => string;
}

const CARDS: readonly StatCard[] = [
  {
    status: 'TODAY',
    label: 'tasks.stats.today_tasks',
    icon: 'calendar',
    count: ({ todayTasksCount }) => todayTasksCount,
    tint: ({ accent }) => accent.orange,
  },
  {
    status: 'THIS_WEEK',
    label: 'tasks.stats.this_week_completed',
    icon: 'checklist',
    count: ({ thisWeekTotal }) => thisWeekTotal,
    tint: ({ button }) => button.searchBarIcon,
  },
  {
    status: 'IN_PROGRESS',
    label: 'tasks.stats.in_progress',
    icon: 'play',
    count: ({ inProgress }) => inProgress,
    tint: ({ status }) => status.warning,
  },
  {
    status: 'PENDING',
    label: 'tasks.stats.upcoming',
    icon: 'clock',
    count: ({ pending }) => pending,
    tint: ({ button }) => button.searchBarIcon,
  },
  {
    status: 'COMPLETED',
    label: 'tasks.stats.completed',
    icon: 'check',
    count: ({ thisWeekCompleted }) => thisWeekCompleted,
    tint: ({ status }) => status.success,
  },
];

/** Of the card in which the row stands. */
export const STATS_PADDING = 14;
const GAP = 4;
const BORDER = 1.5;

/** How many tasks there are of each kind; a tap shows them. */
export function StatCards({ stats, iconSize, activeFilter, onFilterChange }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const beside = 2 * (SCREEN_EDGE + STATS_PADDING) + GAP * (CARDS.length - 1);
  const room = (useWindowDimensions().width - beside) / CARDS.length - 2 * BORDER;
  // All of one size, by the longest word: a label may take two lines, a word only one. They are not bold.
  const labels = CARDS.map(({ label }) => t(label));
  const fontSize = sizeForWords(labels, 1.05 * room, 11, 8);
  return (
    <View style={styles.row}>
      {CARDS.map(({ status, label, icon, count, tint }) => (
        <Card
          key={status}
          label={t(label)}
          icon={icon}
          iconSize={iconSize}
          count={count(stats)}
          color={tint(colors)}
          fontSize={fontSize}
          isSelected={status === activeFilter}
          onPress={() => onFilterChange(status)}
        />
      ))}
    </View>
  );
}

interface CardProps {
  label: string;
  icon: DoodleName;
  iconSize: number;
  count: number;
  color: string;
  fontSize: number;
  isSelected: boolean;
  onPress: () => void;
}

/** By itself, so that another choice leaves the words of all as they are. */
function Card({ label, icon, iconSize, count, color, fontSize, isSelected, onPress }: CardProps) {
  const { colors, currentTheme } = useThemeContext();
  const isDark = currentTheme === 'dark';
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${label} ${count}`}
      {...chosenState(isSelected)}
      onPress={onPress}
      style={({ pressed }) => [
        styles.card,
        {
          backgroundColor: withAlpha(color, isSelected ? 0x20 : 0x0a),
          borderColor: isSelected ? (isDark ? '#FFFFFF' : color) : 'transparent',
        },
        pressed && styles.pressed,
      ]}
    >
      <DoodleIcon name={icon} size={iconSize} dark={isDark} />
      <Text style={[styles.count, { color: colors.text }]}>{count}</Text>
      <Text
        numberOfLines={2}
        adjustsFontSizeToFit
        minimumFontScale={0.7}
        style={[styles.label, { fontSize, color: colors.textSecondary }]}
      >
        {label}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: GAP },
  card: {
    flex: 1,
    minWidth: 0,
    alignItems: 'center',
    gap: 2,
    paddingVertical: 8,
    borderRadius: 14,
    borderWidth: BORDER,
  },
  pressed: { opacity: 0.7 },
  count: { fontSize: 17, fontWeight: '700', fontVariant: ['tabular-nums'] },
  label: { maxWidth: '100%', textAlign: 'center' },
});
