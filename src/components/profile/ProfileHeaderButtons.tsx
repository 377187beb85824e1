import { router } from 'expo-router';
import { StyleSheet, Text, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { Glyph } from '@/components/ui/glyphs';
import { DropdownMenu, Header } from '@/components/ui/header';
import { BADGE_RED, useThemeContext } from '@/components/ui/theme';
import { badgeText } from '@/domain/messages/badgeText';
import { useUnreadCountsStore } from '@/store/messages/unreadCounts';

export function ProfileMenu() {
  const { t } = useLocalization();
  return (
    <DropdownMenu
      triggerIcon="menu-outline"
      triggerIconFamily="rounded"
      triggerSize={24}
      iconFamily="rounded"
      accessibilityLabel={t('controls.menu')}
      items={[
        {
          id: 'settings',
          title: t('profile.menu_settings'),
          icon: 'settings-outline',
          onPress: () => router.push('/settings'),
        },
      ]}
    />
  );
}

/** Leads to what others and the app's makers have written. */
export function MessagesButton() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const unreadCount = useUnreadCountsStore(({ news, letters }) => news + letters);
  const badge = badgeText(unreadCount);
  const unread = badge && t('messages.unread_count', { count: unreadCount });
  return (
    <Header.Button
      accessibilityLabel={[t('messages.title'), unread].filter(Boolean).join(', ')}
      onPress={() => router.push('/messages')}
    >
      <Glyph family="rounded" name="mail-outline" size={23} color={colors.text} />
      {badge ? (
        <View style={styles.badge}>
          <Text allowFontScaling={false} style={styles.count}>
            {badge}
          </Text>
        </View>
      ) : null}
    </Header.Button>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 2,
    left: 20,
    minWidth: 18,
    height: 18,
    paddingHorizontal: 4,
    borderRadius: 9,
    backgroundColor: BADGE_RED,
    alignItems: 'center',
    justifyContent: 'center',
  },
  count: { fontSize: 11, fontWeight: '700', color: '#FFFFFF' },
});
