import { Redirect } from 'expo-router';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useThemeContext } from '@/components/ui/theme';
import { getLaunchTabHref } from '@/domain/shell/launchTab';
import { useAuthState } from '@/hooks/account/useAuthState';
import { useLaunchTab, useSettingsHasHydrated } from '@/store/settings';

/** Where every start lands: it waits for what the device remembers, then goes on to the launch tab or the login. */
export function Index() {
  const { isAuthenticated, isLoading } = useAuthState();
  const hasHydrated = useSettingsHasHydrated();
  const launchTab = useLaunchTab();
  if (isLoading || (isAuthenticated && !hasHydrated)) return <Waiting />;
  return <Redirect href={isAuthenticated ? getLaunchTabHref(launchTab) : '/(auth)/login'} />;
}

export function Waiting() {
  const { colors } = useThemeContext();
  return (
    <View style={[styles.page, { backgroundColor: colors.background }]}>
      <ActivityIndicator size="large" color={colors.primary} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
