import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Glyph } from '@/components/ui/glyphs';
import { useThemeContext } from '@/components/ui/theme';
import { useLocalization } from './LocalizationProvider';
import { useNetworkContext } from './NetworkProvider';

/** A quiet line over the app while the service is out of reach; everything goes on from local data. */
export function OfflineBanner() {
  const { isConnected } = useNetworkContext();
  return isConnected ? null : <Banner />;
}

function Banner() {
  const { t } = useLocalization();
  const { colors } = useThemeContext();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingTop: top + 6 }]} accessibilityRole="alert">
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
