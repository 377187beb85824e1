import { type Href, router } from 'expo-router';
import { Pressable, StyleSheet, View } from 'react-native';
import { useLocalization } from '@/components/shell/LocalizationProvider';
import { RADIUS, SPACE, useThemeContext } from '@/components/ui/theme';
import { getProfileApp } from '@/domain/profile/profileApps';
import { normalizeShortcuts } from '@/domain/profile/shortcuts';
import { useEachReturn } from '@/hooks/shell/useEachReturn';
import { useProfileShortcutsStore } from '@/store/profile/profileShortcuts';
import { ProfileAppTile } from './ProfileAppTile';
import { profileScreenStyles } from './profileScreenStyles';

/** The apps that the user has pinned, three in a row, and the way to all others. */
export function AppShortcuts() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { layout, sync } = useProfileShortcutsStore();
  useEachReturn(sync);
  const { pinned } = normalizeShortcuts(layout);
  const open = (route: Href) => () => router.push(route);
  return (
    <View style={[profileScreenStyles.card, styles.grid, { backgroundColor: colors.card.background }]}>
      {pinned.map((id) => {
        const app = getProfileApp(id);
        if (!app) return null;
        return (
          <Pressable key={id} role="button" onPress={open(app.route)} style={tileStyle}>
            <ProfileAppTile title={t(app.titleKey)} icon={app.icon} />
          </Pressable>
        );
      })}
      <Pressable role="button" onPress={open('/profile-apps')} style={tileStyle}>
        <ProfileAppTile title={t('profile.apps.more')} />
      </Pressable>
    </View>
  );
}

const tileStyle = ({ pressed }: { pressed: boolean }) => [styles.tile, pressed && styles.pressed];

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16, paddingHorizontal: SPACE.s },
  tile: { width: '33.33%', paddingHorizontal: 2, borderRadius: RADIUS.small },
  pressed: { opacity: 0.7 },
});
