/*
 * Shows three tabs, for news, the usage guide and direct messages, with unread counts on the first
 * and the last. The news are loaded here and handed down, so the count on the tab and the list
 * below it come from the same state. The bodies lie on top of each other, and each one is mounted
 * on its first visit and then merely hidden.
 */
import { useFocusEffect } from 'expo-router';
import { type ReactNode, useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { offStage } from '@/components/ui/keyboard';
import { TabSelector } from '@/components/ui/tabs';
import { useThemeContext } from '@/components/ui/theme';
import { useSystemMessages } from '@/hooks/messages/useSystemMessages';
import { useTotalDMUnreadCount } from '@/hooks/messages/useTotalDMUnreadCount';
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
  // The callback has to stay the same between renders, or the effect would run again with each of
  // them. With void it returns nothing; a returned promise would be taken for a clean-up function.
  useFocusEffect(useCallback(() => void refresh(), [refresh]));
  return (
    <View style={[styles.screen, { backgroundColor: colors.background }]}>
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
  // The tab shown at the start counts as visited at once and is there in the first render.
  const [isVisited, setIsVisited] = useState(isShown);
  // Setting state while rendering makes React repeat this component before it goes on to the
  // children. The check for isVisited keeps that from looping.
  if (isShown && !isVisited) setIsVisited(true);
  if (!isVisited) return null;
  return (
    <View {...offStage(!isShown)} style={[StyleSheet.absoluteFill, !isShown && styles.hidden]}>
      {children}
    </View>
  );
}

/**
 * A hidden body may lie above the shown one, so it must let touches through as well as be
 * invisible.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  hidden: { opacity: 0, pointerEvents: 'none' },
});
