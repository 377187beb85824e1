import { router } from 'expo-router';
import { useEffect, useState } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { OnceOpened } from '@/components/shell/OnceOpened';
import { DoodleIcon } from '@/components/ui/doodles';
import { useThemeContext } from '@/components/ui/theme';
import { GlassButton, WHATS_NEXT_PAGE_BG } from '@/components/ui/whatsNext';
import { greetingAt } from '@/domain/home/greeting';
import type { MessageKey } from '@/i18n';
import { clock } from '@/platform/clock';
import { lazyPart } from '@/platform/lazyPart';
import { useAuthStore } from '@/store/account/auth';
import { useConversationStore } from '@/store/chat/conversations';
import { useHomeModeStore } from '@/store/home/homeMode';
import { RiseIn } from './RiseIn';
import { useProMode } from './useProMode';
import { ZenButton } from './ZenButton';

const ProModeDialog = lazyPart(async () => (await import('./ProModeDialog')).ProModeDialog);

const PILL_BACKGROUND = { light: 'rgba(255, 255, 255, 0.7)', dark: 'rgba(255, 255, 255, 0.08)' };

const WAYS = [
  { icon: 'footprints', label: 'home.whats_next', href: '/whats-next?from=home' },
  { icon: 'checklist', label: 'home.breakdown', href: '/task-breakdown' },
  { icon: 'bulb', label: 'home.quick_thought', href: '/quick-thought' },
] as const;

/** The calm start: a greeting and three ways to begin; the rest of the app is behind "Pro". */
export function HomeScreen() {
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  const { height, width } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const compact = height < 780 || width < 380;
  const pro = useProMode();
  const unread = useConversationStore((state) => state.unreadQuickThoughtCount);
  useEffect(() => {
    const { touchActivity, maybeResetToZen } = useHomeModeStore.getState();
    touchActivity();
    maybeResetToZen();
  }, []);

  return (
    <View
      style={[
        styles.page,
        {
          backgroundColor: WHATS_NEXT_PAGE_BG[currentTheme],
          paddingTop: top + 12,
          paddingBottom: bottom + 24,
        },
      ]}
    >
      <GlassButton
        variant="regular"
        size="medium"
        label="Pro"
        trailingIcon="chevron-forward"
        textColor={colors.text}
        fallbackBg={PILL_BACKGROUND[currentTheme]}
        onPress={pro.handleSwitchToPro}
        style={styles.pro}
      />
      <View style={styles.content}>
        <Greeting compact={compact} />
        {WAYS.map(({ icon, label, href }, index) => (
          <RiseIn key={icon} delay={100 * (index + 1)} duration={400}>
            <ZenButton
              icon={icon}
              label={t(label)}
              compact={compact}
              badge={icon === 'bulb' ? unread : null}
              onPress={() => router.push(href)}
            />
          </RiseIn>
        ))}
      </View>
      <OnceOpened isOpen={pro.isDialogOpen}>
        <ProModeDialog
          visible={pro.isDialogOpen}
          onClose={pro.closeDialog}
          onConfirm={pro.handleConfirmShakeHint}
          onNeverAgain={pro.handleDismissShakeHintForever}
        />
      </OnceOpened>
    </View>
  );
}

/** Stays the same for as long as the screen is there. */
function Greeting({ compact }: { compact: boolean }) {
  const { currentTheme } = useThemeContext();
  const [greeting] = useState(() => greetingAt(new Date(clock.now()).getHours()));
  return (
    <View style={styles.greeting}>
      <RiseIn duration={450}>
        <DoodleIcon name={greeting.doodle} size={compact ? 44 : 52} dark={currentTheme === 'dark'} />
      </RiseIn>
      <RiseIn delay={60} duration={500}>
        <Hello greeting={greeting.key} compact={compact} />
      </RiseIn>
    </View>
  );
}

/** By itself, because the name arrives late: a view that is rendered anew as it fades in shows for a moment. */
function Hello({ greeting, compact }: { greeting: MessageKey; compact: boolean }) {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const nickname = useAuthStore((state) => state.user?.nickname);
  const text = t(greeting);
  return (
    <Text
      role="heading"
      numberOfLines={2}
      style={[styles.hello, compact && styles.helloCompact, { color: colors.text }]}
    >
      {nickname ? `${nickname}, ${text}` : text}
    </Text>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: 24 },
  pro: { alignSelf: 'flex-end' },
  content: { flex: 1, justifyContent: 'space-evenly' },
  greeting: { gap: 12 },
  hello: { fontSize: 32, lineHeight: 42, fontWeight: 'bold' },
  helloCompact: { fontSize: 27, lineHeight: 36 },
});
