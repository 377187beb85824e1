import { router, Stack, useFocusEffect } from 'expo-router';
import { type ReactNode, useCallback, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { HeaderTitle, SIDES_OF_TWO } from '@/components/ui/header';
import { offStage } from '@/components/ui/keyboard';
import { TabSelector } from '@/components/ui/tabs';
import { TEXT_SIZE, TOUCH_HEIGHT, useThemeContext } from '@/components/ui/theme';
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
  useFocusEffect(useCallback(() => void refresh(), [refresh]));
  return (
    <View style={[styles.screen, { backgroundColor: colors.background }]}>
      <Stack.Screen
        options={{
          headerTitle: (props) => <HeaderTitle {...props} sides={SIDES_OF_TWO} />,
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

function FeedbackButton() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const params = { displayName: config.supportName, isOfficialDM: 'true', fromScreen: 'messages' };
  return (
    <Pressable
      role="button"
      onPress={() => router.push({ pathname: '/dm-chat', params })}
      style={({ pressed }) => [styles.feedback, pressed && { opacity: 0.6 }]}
    >
      <Text numberOfLines={2} style={[styles.feedbackText, { color: colors.tint }]}>
        {t('messages.feedback_entry')}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  hidden: { opacity: 0, pointerEvents: 'none' },
  feedback: { minHeight: TOUCH_HEIGHT, maxWidth: 100, justifyContent: 'center', paddingRight: 8 },
  feedbackText: { fontSize: TEXT_SIZE.small, fontWeight: '600', textAlign: 'right' },
});
