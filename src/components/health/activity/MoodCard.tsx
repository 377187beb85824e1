import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import type { MoodLogEntry } from '@/domain/health/activity';
import { hmFromISO } from '@/domain/health/healthFormats';
import { moodValenceToScore } from '@/domain/health/mood';
import { dynamicKey } from '@/i18n';
import { HealthCard } from '../HealthCard';
import { MoodFace } from '../mood/MoodFace';

interface Props {
  entries: readonly MoodLogEntry[];
  /** Left out, a day without moods has no card. */
  emptyHint?: string;
}

/** How the user felt today. */
export function MoodCard({ entries, emptyHint }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  if (entries.length === 0 && !emptyHint) return null;
  return (
    <HealthCard title={t('health.cards.sections.mood')}>
      {entries.length === 0 ? (
        <Text style={[styles.small, { color: colors.textSecondary }]}>{emptyHint}</Text>
      ) : (
        entries.map((entry) => <MoodRow key={entry.id} entry={entry} />)
      )}
    </HealthCard>
  );
}

function MoodRow({ entry }: { entry: MoodLogEntry }) {
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  const score = moodValenceToScore(entry.valence);
  const named = (group: 'class' | 'label' | 'assoc', value: string) =>
    t(dynamicKey(`health.mood.${group}`, value), { defaultValue: value });
  const kind = t(entry.kind === 'dailyMood' ? 'health.mood.kind_daily' : 'health.mood.kind_momentary');
  const about = [
    ...(entry.labels ?? []).map((label) => named('label', label)),
    ...(entry.associations ?? []).map((association) => named('assoc', association)),
  ].join(' · ');
  const quiet = [styles.small, { color: colors.textSecondary }];
  return (
    <View style={styles.row}>
      <MoodFace score={score} size={30} dark={currentTheme === 'dark'} />
      <View style={styles.texts}>
        <Text style={[styles.title, { color: colors.text }]}>
          {`${score}/10 · ${named('class', entry.classification)}`}
          <Text style={quiet}>{`  ${kind} · ${hmFromISO(entry.recordedAt)}`}</Text>
        </Text>
        {about ? (
          <Text numberOfLines={2} style={quiet}>
            {about}
          </Text>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m },
  texts: { flex: 1 },
  title: { fontSize: TEXT_SIZE.body, fontWeight: '600' },
  small: { fontSize: TEXT_SIZE.tiny, fontWeight: '400' },
});
