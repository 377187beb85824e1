import { Pressable, StyleSheet, Text, View } from 'react-native';
import { DoodleIcon, type DoodleName } from '@/components/ui/doodles';
import { Glyph } from '@/components/ui/glyphs';
import { PAPER, useThemeContext } from '@/components/ui/theme';
import { WHATS_NEXT_BUTTON } from '@/components/ui/whatsNext';

interface Props {
  icon: DoodleName;
  label: string;
  onPress: () => void;
  compact?: boolean;
  /** Shown from 1 on, in place of the arrow. */
  badge?: number | null;
}

const SURFACE = { light: PAPER, dark: 'rgba(255, 255, 255, 0.05)' };

/** One of the home screen's large ways to begin. */
export function ZenButton({ icon, label, onPress, compact = false, badge = null }: Props) {
  const { colors, currentTheme } = useThemeContext();
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        compact && styles.compact,
        { backgroundColor: SURFACE[currentTheme] },
        pressed && styles.pressed,
      ]}
    >
      <DoodleIcon name={icon} size={compact ? 36 : 44} dark={currentTheme === 'dark'} />
      <Text numberOfLines={1} style={[styles.label, compact && styles.labelCompact, { color: colors.text }]}>
        {label}
      </Text>
      {badge ? (
        <Badge count={badge} />
      ) : (
        <Glyph family="rounded" name="chevron-forward" size={18} color={colors.textSecondary} />
      )}
    </Pressable>
  );
}

function Badge({ count }: { count: number }) {
  const { solidBg, solidText } = WHATS_NEXT_BUTTON[useThemeContext().currentTheme];
  return (
    <View style={[styles.badge, { backgroundColor: solidBg }]}>
      <Text style={[styles.count, { color: solidText }]}>{count}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 18,
    borderRadius: 24,
    paddingHorizontal: 22,
    minHeight: 84,
    boxShadow: '0 6px 18px rgba(61, 46, 31, 0.08)',
  },
  compact: { minHeight: 76, gap: 12, paddingHorizontal: 18 },
  pressed: { opacity: 0.85 },
  label: { flex: 1, fontSize: 19, fontWeight: 'bold' },
  labelCompact: { fontSize: 17 },
  badge: {
    minWidth: 28,
    height: 28,
    borderRadius: 14,
    paddingHorizontal: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
  count: { fontSize: 14, fontWeight: '700', fontVariant: ['tabular-nums'] },
});
