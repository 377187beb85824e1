/*
 * Draws a year of contributions as an SVG calendar with a legend, coloured by how much was done
 * each day. The counts are fetched for the username by a hook that answers with null, 'failed' or
 * the counts. The first two show a small box with a spinner or a message; the counts go to the
 * grid, which gets its geometry from yearGrid.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Spinner } from '@/components/shell/Spinner';
import { SCREEN_EDGE, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { yearGrid } from '@/domain/habits/yearGrid';
import { useToday } from '@/hooks/calendar/useToday';
import { fetchContributions } from '@/services/messages/contributions';

/** The least count of each level but the first. */
const LEVELS = [1, 4, 7, 10];
/**
 * Five colours go with four thresholds, as index 0 is for days below the first. A day of 5 is at
 * least 4 but below 7 and gets index 2; 0 gets index 0, and 12 gets index 4. Each theme needs one
 * entry more than LEVELS, and none twice, because the colours are also React keys.
 */
const LEVEL_COLORS = {
  light: ['#ebedf0', '#9be9a8', '#40c463', '#30a14e', '#216e39'],
  dark: ['#161b22', '#0e4429', '#006d32', '#26a641', '#39d353'],
};
const TODAY = '#58a6ff';

/** A year of an account's work, one cell a day. */
export function GitHubHeatmap({ username }: { username: string }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const counts = useContributions(username);
  const faint = [styles.text, { color: colors.textSecondary }];
  const title = <Text style={[styles.title, { color: colors.text }]}>{t('profile.github.title')}</Text>;
  // Inside this branch counts is truthy only for 'failed', so null leads to the spinner. An empty
  // object is truthy as well and goes on to the grid: a year without work is no failure.
  if (!counts || counts === 'failed') {
    return (
      <View style={styles.waiting}>
        {title}
        {counts ? (
          <Text style={faint}>{t('profile.github.load_failed')}</Text>
        ) : (
          <Spinner size="small" color={colors.textSecondary} />
        )}
      </View>
    );
  }
  return (
    <View>
      <View style={styles.heading}>
        {title}
        <Text style={faint}>@{username}</Text>
      </View>
      <Grid counts={counts} />
    </View>
  );
}

function Grid({ counts }: { counts: Record<string, number> }) {
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  // The window less the edge on both sides, matching the padding of the list around it. With a
  // window of 390 and an edge of 16 this would be 358.
  const room = useWindowDimensions().width - 2 * SCREEN_EDGE;
  // paths holds one path for each level, in the order of the colours, so the days are drawn as a
  // few shapes rather than hundreds of views.
  const { width, height, cell, paths, todayAt } = yearGrid(counts, useToday(), room, { levels: LEVELS });
  const fills = LEVEL_COLORS[currentTheme];
  const faint = [styles.text, { color: colors.textSecondary }];
  // The box has the same ratio as the viewBox, so the drawing fills it without distortion. The
  // outline of today comes last because SVG paints in order and it must lie over the cells.
  return (
    <>
      <View style={{ width: '100%', aspectRatio: width / height }}>
        <Svg width="100%" height="100%" viewBox={`0 0 ${width} ${height}`}>
          {paths.map((path, level) => (
            <Path key={fills[level]} d={path} fill={fills[level]} />
          ))}
          <Rect {...todayAt} width={cell} height={cell} rx={2} stroke={TODAY} strokeWidth={1} fill="none" />
        </Svg>
      </View>
      <View style={styles.legend}>
        <Text style={faint}>{t('common.less')}</Text>
        {fills.map((fill) => (
          <View key={fill} style={[styles.sign, { backgroundColor: fill }]} />
        ))}
        <Text style={faint}>{t('common.more')}</Text>
      </View>
    </>
  );
}

function useContributions(username: string): Record<string, number> | 'failed' | null {
  const [answer, setAnswer] = useState<Record<string, number> | 'failed' | null>(null);
  useEffect(() => {
    // Belongs to this run of the effect alone; a later run has its own.
    let isOld = false;
    fetchContributions(username).then(
      (counts) => !isOld && setAnswer(counts),
      (error: unknown) => {
        console.warn('Failed to fetch GitHub contributions:', error);
        if (!isOld) setAnswer('failed');
      },
    );
    // Runs on unmount and before the fetch for another username. The flag keeps a late answer for
    // the former account from replacing the newer one, and null brings back the spinner meanwhile.
    return () => {
      isOld = true;
      setAnswer(null);
    };
  }, [username]);
  return answer;
}

const styles = StyleSheet.create({
  waiting: { height: 80, alignItems: 'center', justifyContent: 'center', gap: SPACE.s },
  heading: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    gap: SPACE.s,
    marginBottom: SPACE.s,
  },
  title: { flexShrink: 1, fontSize: TEXT_SIZE.small, fontWeight: '600' },
  text: { fontSize: TEXT_SIZE.tiny },
  legend: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: SPACE.xs,
    marginTop: SPACE.s,
  },
  sign: { width: 10, height: 10, borderRadius: 2 },
});
