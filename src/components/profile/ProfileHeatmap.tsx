/*
 * Turns counts of finished tasks per day into one SVG on a card. The window width gives the room,
 * yearGrid makes from it, the counts and today's date the path strings and the place of today's
 * cell, and the theme gives the fills. Nothing is kept between renders, so new counts or a new day
 * simply lead to a new grid.
 */
import { Dimensions, StyleSheet, Text, View } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { SCREEN_EDGE, SPACE, TEXT_SIZE, useThemeContext, withAlpha } from '@/components/ui/theme';
import { yearGrid } from '@/domain/habits/yearGrid';
import { useToday } from '@/hooks/calendar/useToday';
import type { TaskHeatmap } from '@/services/tasks/statsStorage';
import { profileScreenStyles } from './profileScreenStyles';

const HALF_A_YEAR = { weeks: 26, levels: [1, 3, 6, 10], gap: 3 };

const MOST = '#E07B39';
/**
 * In the dark the three weaker shades are the strongest colour made see-through, so the card
 * shines through them; in the light they are solid tints.
 */
const LEVEL_COLORS = {
  light: ['#F8E6D5', '#F0C9A0', '#E8A266', MOST],
  dark: [withAlpha(MOST, 0x40), withAlpha(MOST, 0x70), withAlpha(MOST, 0xa8), MOST],
};

/** How many tasks the user has finished on each day of the last half year. */
export function ProfileHeatmap({ data }: { data: TaskHeatmap }) {
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  // The edge and the card's padding count twice, for left and right.
  const room = Dimensions.get('window').width - 2 * (SCREEN_EDGE + SPACE.l);
  const { width, height, cell, paths, todayAt } = yearGrid(data, useToday(), room, HALF_A_YEAR);
  // A path takes the fill at its own index: 0 is the faint text colour, 1 to 4 are the level
  // colours. The fills also serve as keys, so no two may be equal.
  const fills = [
    withAlpha(colors.text, currentTheme === 'dark' ? 0x14 : 0x0d),
    ...LEVEL_COLORS[currentTheme],
  ];
  return (
    <View style={[profileScreenStyles.card, { backgroundColor: colors.card.background }]}>
      <Text role="heading" style={[styles.title, { color: colors.text }]}>
        {t('profile.heatmap.title')}
      </Text>
      <View
        role="img"
        aria-label={t('profile.heatmap.title')}
        style={{ width: '100%', aspectRatio: width / height }}
      >
        <Svg width="100%" height="100%" viewBox={`0 0 ${width} ${height}`}>
          {paths.map((path, level) => (
            <Path key={fills[level]} d={path} fill={fills[level]} />
          ))}
          <Rect {...todayAt} width={cell} height={cell} rx={3} stroke={MOST} strokeWidth={1} fill="none" />
        </Svg>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: TEXT_SIZE.body, fontWeight: '700', marginBottom: SPACE.m },
});
