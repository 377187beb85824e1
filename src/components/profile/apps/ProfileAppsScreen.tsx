import { router } from 'expo-router';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { useDragScroll } from '@/components/ui/list';
import { useScrollEnd } from '@/components/ui/screen';
import { settingsScreenStyles } from '@/components/ui/settings';
import { RADIUS, SCREEN_EDGE, SPACE, TEXT_SIZE, useThemeContext } from '@/components/ui/theme';
import { useToast } from '@/components/ui/toast';
import { MAX_PINNED_APPS, normalizeShortcuts } from '@/domain/profile/shortcuts';
import { useProfileShortcutsStore } from '@/store/profile/profileShortcuts';
import { AppGrid } from './AppGrid';
import { WishEntryCard } from './WishEntryCard';

/** Where the user decides which apps stand on their profile, and in which order. */
export function ProfileAppsScreen() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { showWarning } = useToast();
  const scrollEnd = useScrollEnd();
  const { page, scrollProps } = useDragScroll();
  const { layout, setLayout, sync } = useProfileShortcutsStore();
  // Opened by its address, it would begin with another order than the user's.
  useEffect(() => void sync(), [sync]);
  const { pinned, more } = normalizeShortcuts(layout);
  const without = (ids: string[], gone: string) => ids.filter((id) => id !== gone);

  const pin = (id: string) => {
    if (pinned.length >= MAX_PINNED_APPS) showWarning(t('profile.apps.pinned_full'));
    else setLayout({ pinned: [...pinned, id], more: without(more, id) });
  };
  const unpin = (id: string) => setLayout({ pinned: without(pinned, id), more: [id, ...more] });
  const card = { backgroundColor: colors.card.background };
  const titleStyle = [settingsScreenStyles.sectionTitle, styles.title, { color: colors.textSecondary }];
  return (
    <ScrollView
      {...scrollProps}
      style={{ backgroundColor: colors.background }}
      contentContainerStyle={[styles.content, { paddingBottom: scrollEnd }]}
    >
      <Text role="heading" style={titleStyle}>
        {t('profile.apps.pinned_title')}
      </Text>
      <View style={[styles.card, card]}>
        {pinned.length > 0 ? (
          <AppGrid
            ids={pinned}
            page={page}
            mark={{ icon: 'remove', color: '#C96A50', label: t('profile.apps.remove'), onPress: unpin }}
            onReorder={(ids) => setLayout({ pinned: ids, more })}
          />
        ) : (
          <Empty text={t('profile.apps.pinned_empty')} />
        )}
      </View>
      <Text role="heading" style={titleStyle}>
        {t('profile.apps.more')}
      </Text>
      <View style={[styles.card, card]}>
        {more.length > 0 ? (
          <AppGrid
            ids={more}
            page={page}
            mark={{ icon: 'add', color: '#6E9A6A', label: t('profile.apps.add'), onPress: pin }}
            onReorder={(ids) => setLayout({ pinned, more: ids })}
          />
        ) : (
          <Empty text={t('profile.apps.more_empty')} />
        )}
      </View>
      <WishEntryCard onPress={() => router.push('/wish')} />
    </ScrollView>
  );
}

function Empty({ text }: { text: string }) {
  const { colors } = useThemeContext();
  return <Text style={[styles.empty, { color: colors.textSecondary }]}>{text}</Text>;
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: SCREEN_EDGE, paddingTop: SPACE.s },
  title: { marginTop: SPACE.l },
  card: { borderRadius: RADIUS.card, paddingHorizontal: SPACE.s, paddingVertical: SPACE.l },
  empty: { fontSize: TEXT_SIZE.body, lineHeight: 22, textAlign: 'center', padding: SPACE.m },
});
