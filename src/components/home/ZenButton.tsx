import { StyleSheet, Text } from 'react-native';
import { DoodleIcon, type DoodleName } from '@/components/ui/doodles';
import { PressableScale } from '@/components/ui/motion';
import { useThemeContext } from '@/components/ui/theme';

interface Props {
  icon: DoodleName;
  label: string;
  compact?: boolean;
  onPress: () => void;
}

/** One of the home screen's large ways to begin. */
export function ZenButton({ icon, label, compact = false, onPress }: Props) {
  const { colors, currentTheme } = useThemeContext();
  return (
    <PressableScale
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
      style={[
        styles.button,
        compact && styles.compact,
        { backgroundColor: colors.card.background, borderColor: colors.card.border },
      ]}
    >
      <DoodleIcon name={icon} size={compact ? 40 : 48} dark={currentTheme === 'dark'} />
      <Text style={[styles.label, { color: colors.text }]}>{label}</Text>
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 18,
    borderRadius: 28,
    borderWidth: 1,
    paddingHorizontal: 24,
    minHeight: 104,
  },
  compact: { minHeight: 84 },
  label: { flex: 1, fontSize: 20, fontWeight: '600' },
});
