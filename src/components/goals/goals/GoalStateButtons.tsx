import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph, type RoundedGlyph } from '@/components/ui/glyphs';
import { RADIUS, SPACE, TEXT_SIZE, useInk, useThemeContext } from '@/components/ui/theme';
import type { GoalStatus } from '@/domain/goals/goal';

interface Props {
  status: GoalStatus;
  onChange: (status: GoalStatus) => void;
}

/** Ends a goal or lets it rest; one that is reached stays so. */
export function GoalStateButtons({ status, onChange }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const ink = useInk();
  if (status === 'COMPLETED') return null;
  return (
    <View style={styles.buttons}>
      <StateButton
        icon="checkmark-circle-outline"
        text={t('goals.complete')}
        color={ink(colors.status.success)}
        onPress={() => onChange('COMPLETED')}
      />
      {status === 'PAUSED' ? (
        <StateButton
          icon="play-outline"
          text={t('goals.resume')}
          color={colors.text}
          onPress={() => onChange('ACTIVE')}
        />
      ) : (
        <StateButton
          icon="pause-outline"
          text={t('goals.pause')}
          color={colors.text}
          onPress={() => onChange('PAUSED')}
        />
      )}
    </View>
  );
}

interface ButtonProps {
  icon: RoundedGlyph;
  text: string;
  color: string;
  onPress: () => void;
}

function StateButton({ icon, text, color, onPress }: ButtonProps) {
  const { colors } = useThemeContext();
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        { backgroundColor: colors.card.background },
        pressed && { opacity: 0.6 },
      ]}
    >
      <Glyph family="rounded" name={icon} size={18} color={color} />
      <Text style={[styles.text, { color }]}>{text}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: SPACE.m },
  button: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACE.s,
    minHeight: 50,
    paddingHorizontal: SPACE.m,
    borderRadius: RADIUS.card,
  },
  text: { flexShrink: 1, fontSize: TEXT_SIZE.body, fontWeight: '600' },
});
