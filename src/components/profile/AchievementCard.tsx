import { Pressable, StyleSheet, Text, View } from 'react-native';
import { DoodleIcon } from '@/components/ui/doodles';
import { SPACE, TEXT_SIZE, useThemeContext, withAlpha } from '@/components/ui/theme';
import type { DoodleName } from '@/domain/vocabulary';

interface Props {
  icon: DoodleName;
  tint: string;
  value: number | string;
  label: string;
  onPress?: () => void;
}

/** One figure of which the user can be proud. */
export function AchievementCard({ icon, tint, value, label, onPress }: Props) {
  const { colors, currentTheme } = useThemeContext();
  const isDark = currentTheme === 'dark';
  return (
    <Pressable
      accessible
      role={onPress ? 'button' : undefined}
      aria-label={`${label} ${value}`}
      disabled={!onPress}
      onPress={onPress}
      style={[styles.card, { backgroundColor: withAlpha(tint, isDark ? 0x26 : 0x3d) }]}
    >
      <DoodleIcon name={icon} size={34} dark={isDark} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={[styles.value, { color: colors.text }]}>
          {value}
        </Text>
        <Text numberOfLines={2} style={[styles.label, { color: colors.textSecondary }]}>
          {label}
        </Text>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    // Two in a row, where they have the room.
    flexBasis: 130,
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
    padding: SPACE.m,
    borderRadius: 18,
  },
  texts: { flex: 1 },
  value: { fontSize: 22, fontWeight: '700', fontVariant: ['tabular-nums'] },
  label: { fontSize: TEXT_SIZE.tiny, lineHeight: 15 },
});
