import { usePathname } from 'expo-router';
import { type PropsWithChildren, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Glyph } from '@/components/ui/glyphs';
import { ClearOfBars } from '@/components/ui/screen';
import { useThemeContext } from '@/components/ui/theme';
import { useLowerToasts } from '@/components/ui/toast';
import { WHATS_NEXT_PAGE_BG } from '@/components/ui/whatsNext';
import { useAuthState } from '@/hooks/account/useAuthState';
import { useLocalization } from './LocalizationProvider';
import { useNetworkContext } from './NetworkProvider';

/**
 * A quiet line over the app while the service is out of reach; everything goes on from local data. The sign-in
 * tells it in its own place.
 */
export function OfflineBanner({ children }: PropsWithChildren) {
  const { isConnected } = useNetworkContext();
  const { isAuthenticated } = useAuthState();
  const isShown = isAuthenticated && !isConnected;
  return (
    <>
      {isShown ? <Banner /> : null}
      <ClearOfBars top={isShown}>{children}</ClearOfBars>
    </>
  );
}

function Banner() {
  const { top } = useSafeAreaInsets();
  const [height, setHeight] = useState(top);
  useLowerToasts(height - top);
  const { t } = useLocalization();
  const { colors, currentTheme } = useThemeContext();
  // The home screen has a colour of its own, and the line is to look like a part of it.
  const backgroundColor = usePathname() === '/home' ? WHATS_NEXT_PAGE_BG[currentTheme] : colors.background;
  return (
    <View
      role="status"
      aria-live="polite"
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[styles.bar, { paddingTop: top + 6, backgroundColor }]}
    >
      <Glyph name="cloud-offline-outline" family="rounded" size={15} color={colors.textSecondary} />
      <Text style={[styles.text, { color: colors.textSecondary }]}>{t('network.offline')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 16,
    paddingBottom: 6,
  },
  text: { fontSize: 13, fontWeight: '500' },
});
