import { Pressable, StyleSheet, Text } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { chosenState } from '@/components/ui/keyboard';
import { RADIUS, SPACE, TEXT_SIZE, TOUCH_HEIGHT, useThemeContext } from '@/components/ui/theme';

interface RatingButtonProps {
  rating: 'up' | 'down';
  isChosen: boolean;
  onPress: () => void;
}

export function RatingButton({ rating, isChosen, onPress }: RatingButtonProps) {
  const { t } = useLocalization();
  const { color, backgroundColor } = useChoiceColors(isChosen);
  return (
    <Pressable
      role="button"
      {...chosenState(isChosen)}
      onPress={onPress}
      style={({ pressed }) => [styles.rating, { backgroundColor }, pressed && styles.pressed]}
    >
      <Glyph
        family="rounded"
        name={rating === 'up' ? 'thumbs-up-outline' : 'thumbs-down-outline'}
        size={20}
        color={color}
      />
      <Text style={[styles.ratingText, { color }]}>
        {t(rating === 'up' ? 'chat.rating.up' : 'chat.rating.down')}
      </Text>
    </Pressable>
  );
}

interface ReasonChipProps {
  label: string;
  isPicked: boolean;
  onPress: () => void;
}

export function ReasonChip({ label, isPicked, onPress }: ReasonChipProps) {
  const { color, backgroundColor } = useChoiceColors(isPicked);
  return (
    <Pressable
      role="checkbox"
      aria-checked={isPicked}
      hitSlop={4}
      onPress={onPress}
      style={({ pressed }) => [styles.chip, { backgroundColor }, pressed && styles.pressed]}
    >
      <Text style={[styles.chipText, { color }]}>{label}</Text>
    </Pressable>
  );
}

function useChoiceColors(isChosen: boolean) {
  const { colors } = useThemeContext();
  return isChosen
    ? { color: '#FFFFFF', backgroundColor: colors.button.ink }
    : { color: colors.text, backgroundColor: colors.button.secondary };
}

const styles = StyleSheet.create({
  rating: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACE.s,
    minHeight: TOUCH_HEIGHT + 4,
    paddingHorizontal: SPACE.s,
    borderRadius: RADIUS.small,
  },
  ratingText: { flexShrink: 1, fontSize: TEXT_SIZE.body, fontWeight: '500' },
  chip: { minHeight: 36, justifyContent: 'center', paddingHorizontal: 14, borderRadius: RADIUS.pill },
  chipText: { fontSize: 14 },
  pressed: { opacity: 0.6 },
});
