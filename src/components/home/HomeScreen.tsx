import Ionicons from '@expo/vector-icons/Ionicons';
import { router } from 'expo-router';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { DoodleIcon } from '@/components/ui/doodles';
import { useThemeContext } from '@/components/ui/theme';
import { greetingAt } from '@/domain/home/greeting';
import { clock } from '@/platform/clock';
import { useAuthStore } from '@/store/auth';
import { ZenButton } from './ZenButton';

const PAGE_BACKGROUND = { light: '#FBF6EF', dark: '#15130F' };
const PILL_BACKGROUND = { light: 'rgba(255, 255, 255, 0.7)', dark: 'rgba(255, 255, 255, 0.08)' };

/** The calm start: a greeting and three ways to begin; the rest of the app is behind "Pro". */
export function HomeScreen() {
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  const { height, width } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const nickname = useAuthStore((state) => state.user?.nickname);
  const [greeting] = useState(() => greetingAt(new Date(clock.now()).getHours()));
  const compact = height < 780 || width < 380;
  const text = t(greeting.key);

  return (
    <View
      style={[
        styles.page,
        { backgroundColor: PAGE_BACKGROUND[currentTheme], paddingTop: top + 12, paddingBottom: bottom + 24 },
      ]}
    >
      <Pressable
        accessibilityRole="button"
        onPress={() => router.replace('/(app)/(chat)/chat')}
        style={[styles.pro, { backgroundColor: PILL_BACKGROUND[currentTheme] }]}
      >
        <Text style={[styles.proText, { color: colors.text }]}>Pro</Text>
        <Ionicons name="chevron-forward" size={16} color={colors.text} />
      </Pressable>
      <View style={styles.content}>
        <View style={styles.greeting}>
          <DoodleIcon name={greeting.doodle} size={compact ? 44 : 52} dark={currentTheme === 'dark'} />
          <Text
            accessibilityRole="header"
            numberOfLines={2}
            style={[compact ? styles.helloCompact : styles.hello, { color: colors.text }]}
          >
            {nickname ? `${nickname}, ${text}` : text}
          </Text>
        </View>
        <ZenButton
          icon="footprints"
          label={t('home.whats_next')}
          compact={compact}
          onPress={() => router.push({ pathname: '/whats-next', params: { from: 'home' } })}
        />
        <ZenButton
          icon="checklist"
          label={t('home.breakdown')}
          compact={compact}
          onPress={() => router.push('/task-breakdown')}
        />
        <ZenButton
          icon="bulb"
          label={t('home.quick_thought')}
          compact={compact}
          onPress={() => router.push('/quick-thought')}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: 24 },
  pro: {
    alignSelf: 'flex-end',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    borderRadius: 20,
    paddingLeft: 16,
    paddingRight: 10,
    minHeight: 40,
  },
  proText: { fontSize: 15, fontWeight: '600' },
  content: { flex: 1, justifyContent: 'space-evenly' },
  greeting: { gap: 12 },
  hello: { fontSize: 32, lineHeight: 42, fontWeight: 'bold' },
  helloCompact: { fontSize: 27, lineHeight: 36, fontWeight: 'bold' },
});
