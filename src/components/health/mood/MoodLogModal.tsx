import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { TitledSheet } from '@/components/ui/dialogs/TitledSheet';
import { RADIUS, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { MOOD_SCORES } from '@/domain/health/mood';
import { impact } from '@/platform/haptics';
import { MoodFace } from './MoodFace';

interface Props {
  visible: boolean;
  /** The sheet stays open until its owner hides it. */
  onSelect: (score: number) => void;
  onClose: () => void;
}

/** Ten faces to choose from. */
export function MoodLogModal({ visible, onSelect, onClose }: Props) {
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  const choose = (score: number) => {
    impact('light');
    onSelect(score);
  };
  return (
    <TitledSheet visible={visible} title={t('health.mood.log_title')} onClose={onClose}>
      <View style={styles.faces}>
        {MOOD_SCORES.map((score) => (
          <Pressable
            key={score}
            role="button"
            aria-label={`${score}/10`}
            onPress={() => choose(score)}
            style={({ pressed }) => [styles.face, pressed && { backgroundColor: colors.border }]}
          >
            <MoodFace score={score} dark={currentTheme === 'dark'} />
            <Text style={[styles.score, { color: colors.textSecondary }]}>{score}</Text>
          </Pressable>
        ))}
      </View>
    </TitledSheet>
  );
}

const styles = StyleSheet.create({
  faces: { flexDirection: 'row', flexWrap: 'wrap' },
  face: {
    width: '20%',
    alignItems: 'center',
    gap: SPACE.xs,
    paddingVertical: SPACE.s,
    borderRadius: RADIUS.small,
  },
  score: { fontSize: TEXT_SIZE.small, fontWeight: '600', fontVariant: ['tabular-nums'] },
});
