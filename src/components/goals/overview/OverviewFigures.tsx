import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { ProgressRing } from '@/components/ui/gauges';
import { SPACE, TEXT_SIZE, useThemeContext, withAlpha } from '@/components/ui/theme';

interface Props {
  /** Null when there is nothing to show. */
  progress: number | null;
  color: string;
  /** Two more, each with its name. */
  figures: { text: string; label: string }[];
}

/** How far a goal or a project is, in three figures side by side. */
export function OverviewFigures({ progress, color, figures }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const line = { borderLeftWidth: StyleSheet.hairlineWidth, borderLeftColor: colors.divider };
  return (
    <View style={styles.figures}>
      <View style={[styles.figure, styles.first]}>
        <ProgressRing share={(progress ?? 0) / 100} color={color} track={withAlpha(colors.text, 0x12)} />
        <Figure text={progress === null ? '–' : `${progress}%`} label={t('goals.progress')} />
      </View>
      {figures.map(({ text, label }) => (
        <View key={label} style={[styles.figure, line]}>
          <Figure text={text} label={label} />
        </View>
      ))}
    </View>
  );
}

function Figure({ text, label }: { text: string; label: string }) {
  const { colors } = useThemeContext();
  return (
    <View accessible role="img" aria-label={`${label}: ${text}`} style={styles.texts}>
      <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.number, { color: colors.text }]}>
        {text}
      </Text>
      <Text numberOfLines={1} style={[styles.label, { color: colors.textSecondary }]}>
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  figures: { flexDirection: 'row', alignItems: 'center' },
  figure: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 46,
    paddingHorizontal: SPACE.xs,
  },
  first: {
    flexGrow: 0,
    flexShrink: 0,
    flexBasis: 'auto',
    flexDirection: 'row',
    gap: SPACE.s,
    paddingRight: SPACE.m,
  },
  texts: { flexShrink: 1, alignItems: 'center' },
  number: { fontSize: TEXT_SIZE.title, fontWeight: '700', fontVariant: ['tabular-nums'] },
  label: { fontSize: TEXT_SIZE.tiny },
});
