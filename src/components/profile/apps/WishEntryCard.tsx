import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { DoodleIcon } from '@/components/ui/doodles';
import { Glyph } from '@/components/ui/glyphs';
import { RADIUS, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';

const START = { x: 0, y: 0 };
const END = { x: 1, y: 1 };

/** Leads to where the user can wish for what the app lacks. */
export function WishEntryCard({ onPress }: { onPress: () => void }) {
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  const isDark = currentTheme === 'dark';
  const { background } = colors.card;
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.card, pressed && { opacity: 0.9 }]}
    >
      <LinearGradient
        colors={isDark ? [background, background] : ['#FFF4E8', '#FFE6D2']}
        start={START}
        end={END}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.row}>
        <View style={[styles.field, { backgroundColor: isDark ? colors.background : '#FFFFFF' }]}>
          <DoodleIcon name="bulb" size={34} dark={isDark} />
        </View>
        <Text style={[styles.hint, { color: colors.text }]}>{t('profile.wish.hint')}</Text>
      </View>
      <LinearGradient colors={['#F59A4A', '#EA702A']} start={START} end={END} style={styles.bar}>
        <Glyph family="rounded" name="sparkles" size={16} color="#FFFFFF" />
        <Text style={styles.button}>{t('profile.wish.button')}</Text>
      </LinearGradient>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 28, padding: SPACE.l, gap: 14, borderRadius: RADIUS.paper, overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m },
  field: { width: 52, height: 52, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
  hint: { flex: 1, fontSize: TEXT_SIZE.body, lineHeight: 21, fontWeight: '600' },
  bar: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACE.s,
    borderRadius: RADIUS.pill,
  },
  button: { fontSize: TEXT_SIZE.body, fontWeight: '700', color: '#FFFFFF' },
});
