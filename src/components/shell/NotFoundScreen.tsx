import { Link, Stack } from 'expo-router';
import { StyleSheet, Text, View } from 'react-native';
import { headerOptions } from '@/components/ui/header';
import { useLocalization } from './LocalizationProvider';

/** For every address without a screen; white with a blue link whatever the theme. */
export function NotFoundScreen() {
  const { t } = useLocalization();
  return (
    <>
      <Stack.Screen options={{ ...header, title: t('errors.not_found_title') }} />
      <View style={styles.page}>
        <Text style={styles.message}>{t('errors.not_found_message')}</Text>
        <Link href="/" replace style={styles.link}>
          {t('errors.go_home')}
        </Link>
      </View>
    </>
  );
}

const COLORS = { background: '#FFFFFF', text: '#111827' };

const header = { ...headerOptions(COLORS), headerLeft: undefined };

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 20,
    backgroundColor: COLORS.background,
  },
  message: { fontSize: 20, fontWeight: 'bold', textAlign: 'center', color: COLORS.text },
  link: { marginTop: 15, paddingVertical: 15, fontSize: 16, color: '#2563EB' },
});
