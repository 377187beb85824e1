import { StyleSheet, Text, useColorScheme, View } from 'react-native';
import { useLocalization } from './LocalizationProvider';
import { useNetworkContext } from './NetworkProvider';

const COLORS = {
  offline: { light: '#ff6b6b', dark: '#f87171' },
  slow: { light: '#ffa726', dark: '#ffb74d' },
};

/** Says on the screens before the sign-in, which follow the device's scheme, that the service is out of reach. */
export function NetworkStatusBar() {
  const { isConnected, isInternetReachable } = useNetworkContext();
  const { t } = useLocalization();
  const scheme = useColorScheme() === 'dark' ? 'dark' : 'light';
  if (isConnected && isInternetReachable !== false) return null;
  return (
    <View
      accessibilityRole="alert"
      style={[styles.bar, { backgroundColor: COLORS[isConnected ? 'slow' : 'offline'][scheme] }]}
    >
      <Text style={styles.text}>{t(isConnected ? 'network.no_internet' : 'network.offline')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    alignSelf: 'center',
    marginHorizontal: 16,
    marginTop: -8,
    marginBottom: 16,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 16,
  },
  text: { color: '#ffffff', fontSize: 14, fontWeight: '600', textAlign: 'center' },
});
