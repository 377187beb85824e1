import { Pressable, StyleSheet, Text } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { RADIUS, SPACE, TEXT_SIZE, useInk, useThemeContext } from '@/components/ui/theme';

interface Props {
  isActive: boolean;
  onPress: () => void;
}

/** Ends a bill, or lets it go on. */
export function SwitchButton({ isActive, onPress }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const error = useInk()(colors.status.error);
  const color = isActive ? error : '#FFFFFF';
  const backgroundColor = isActive ? colors.card.background : colors.button.ink;
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.button, { backgroundColor }, pressed && { opacity: 0.7 }]}
    >
      <Glyph family="rounded" name={isActive ? 'close' : 'refresh'} size={18} color={color} />
      <Text style={[styles.text, { color }]}>
        {t(isActive ? 'subscription.detail.mark_cancelled' : 'subscription.detail.resubscribe')}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACE.s,
    minHeight: 52,
    padding: SPACE.m,
    borderRadius: RADIUS.paper,
  },
  text: { flexShrink: 1, fontSize: TEXT_SIZE.field, fontWeight: '600' },
});
