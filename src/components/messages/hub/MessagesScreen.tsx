import { router, Stack, useFocusEffect } from 'expo-router';
import { type ReactNode, useCallback, useState } from 'react';
import { Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Header, HeaderTitle } from '@/components/ui/header';
import { offStage } from '@/components/ui/keyboard';
import { TabSelector } from '@/components/ui/tabs';
import { fittingSize, TEXT_SIZE, TOUCH_HEIGHT, useThemeContext } from '@/components/ui/theme';
import { useSystemMessages } from '@/hooks/messages/useSystemMessages';
import { useTotalDMUnreadCount } from '@/hooks/messages/useTotalDMUnreadCount';
import { config } from '@/platform/config';
import { DMListTab } from './DMListTab';
import { SystemMessageList } from './SystemMessageList';
import { UsageGuideList } from './UsageGuideList';

type Tab = 'notifications' | 'guide' | 'feedbacks';

/** What the makers and others have written to the user, and how the app is used. */
export function MessagesScreen() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const [tab, setTab] = useState<Tab>('notifications');
  const news = useSystemMessages();
  const { unreadCount, refresh } = useTotalDMUnreadCount();
  const sides = useIsNarrow() ? undefined : 2 * FEEDBACK_WIDTH;
  useFocusEffect(useCallback(() => void refresh(), [refresh]));
  return (
    <View style={[styles.screen, { backgroundColor: colors.background }]}>
      <Stack.Screen
        options={{
          headerTitle: (props) => <HeaderTitle {...props} sides={sides} />,
          headerRight: () => <FeedbackButton />,
        }}
      />
      <TabSelector
        t={t}
        activeTab={tab}
        onTabChange={setTab}
        tabs={[
          { key: 'notifications', labelKey: 'tips.tab_notifications', count: news.unreadCount },
          { key: 'guide', labelKey: 'tips.tab_usage_guide' },
          { key: 'feedbacks', labelKey: 'dm.entry_title', count: unreadCount },
        ]}
      />
      <View style={styles.screen}>
        <TabBody isShown={tab === 'notifications'}>
          <SystemMessageList news={news} />
        </TabBody>
        <TabBody isShown={tab === 'guide'}>
          <UsageGuideList t={t} />
        </TabBody>
        <TabBody isShown={tab === 'feedbacks'}>
          <DMListTab />
        </TabBody>
      </View>
    </View>
  );
}

/**
 * It comes with the first visit and stays as it was left while another one is shown. It keeps its room then: a list
 * without any draws all of its rows.
 */
function TabBody({ isShown, children }: { isShown: boolean; children: ReactNode }) {
  const [isVisited, setIsVisited] = useState(isShown);
  if (isShown && !isVisited) setIsVisited(true);
  if (!isVisited) return null;
  return (
    <View {...offStage(!isShown)} style={[StyleSheet.absoluteFill, !isShown && styles.hidden]}>
      {children}
    </View>
  );
}

/** In words where they fit beside the title. */
function FeedbackButton() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const isNarrow = useIsNarrow();
  const params = { displayName: config.supportName, isOfficialDM: 'true', fromScreen: 'messages' };
  const text = t('messages.feedback_entry');
  const open = () => router.push({ pathname: '/dm-chat', params });
  if (isNarrow) {
    return (
      <Header.Button
        iconFamily="rounded"
        icon="chatbubble-ellipses-outline"
        color={colors.tint}
        accessibilityLabel={text}
        onPress={open}
      />
    );
  }
  return (
    <Pressable
      role="button"
      onPress={open}
      style={({ pressed }) => [styles.feedback, pressed && { opacity: 0.6 }]}
    >
      <Text
        numberOfLines={1}
        style={[
          styles.feedbackText,
          { color: colors.tint, fontSize: fittingSize(text, FEEDBACK_WIDTH - 8, TEXT_SIZE.small, 10) },
        ]}
      >
        {text}
      </Text>
    </Pressable>
  );
}

const useIsNarrow = () => useWindowDimensions().width < 360;

/** Leaves the title as much as it needs in all languages. */
const FEEDBACK_WIDTH = 132;

const styles = StyleSheet.create({
  screen: { flex: 1 },
  hidden: { opacity: 0, pointerEvents: 'none' },
  feedback: { minHeight: TOUCH_HEIGHT, maxWidth: FEEDBACK_WIDTH, justifyContent: 'center', paddingRight: 8 },
  feedbackText: { fontWeight: '600', textAlign: 'right' },
});
