import { router } from 'expo-router';
import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { Image } from '@/components/ui/image';
import { useThemeContext, withAlpha } from '@/components/ui/theme';
import { daysSince, displayName } from '@/domain/account/summary';
import { parseDateKey } from '@/domain/calendar/dateKeys';
import { useAuthState } from '@/hooks/account/useAuthState';
import { useMinuteOfDay, useToday } from '@/hooks/calendar/useToday';

interface Props {
  variant?: 'plain' | 'card';
  style?: StyleProp<ViewStyle>;
}

/** The user's picture, name and time with the app; opens the account page. */
export function AccountSummaryCard({ variant = 'plain', style }: Props) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { user } = useAuthState();
  // A clock that is read here would be read once.
  const now = parseDateKey(useToday()).getTime() + useMinuteOfDay() * 60_000;
  const days = daysSince(user?.createdAt, now);
  return (
    <Pressable
      role="button"
      onPress={() => router.push('/account-info')}
      style={({ pressed }) => [
        styles.row,
        variant === 'card' && [styles.card, { backgroundColor: colors.card.background }],
        pressed && styles.pressed,
        style,
      ]}
    >
      <Avatar url={user?.avatarUrl} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={[styles.name, { color: colors.text }]}>
          {displayName(user) || t('common.new_user')}
        </Text>
        <Text style={[styles.days, { color: colors.textSecondary }]}>
          {t('profile.join_days', { days, count: days })}
        </Text>
      </View>
      <Glyph family="rounded" name="chevron-forward" size={18} color={colors.textSecondary} />
    </Pressable>
  );
}

function Avatar({ url }: { url?: string | null }) {
  const { colors, currentTheme } = useThemeContext();
  if (url) {
    return (
      <Image
        source={url}
        alt=""
        style={styles.avatar}
        onError={() => console.warn('[AccountSummaryCard] Picture not loaded:', url)}
      />
    );
  }
  const field = withAlpha(colors.text, currentTheme === 'dark' ? 0x14 : 0x0a);
  return (
    <View style={[styles.avatar, { backgroundColor: field }]}>
      <Glyph family="rounded" name="person" size={28} color={colors.textSecondary} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  card: { margin: 16, marginBottom: 0, padding: 16, borderRadius: 16 },
  pressed: { opacity: 0.7 },
  avatar: { width: 60, height: 60, borderRadius: 30, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, gap: 4 },
  name: { fontSize: 20, fontWeight: '700' },
  days: { fontSize: 13, lineHeight: 18 },
});
