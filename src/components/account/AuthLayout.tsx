import { Stack } from 'expo-router';
import { useLocalization } from '@/components/shell/LocalizationProvider';

export function AuthLayout() {
  const { t } = useLocalization();
  return (
    <Stack screenOptions={{ headerShown: false }}>
      <Stack.Screen name="login" options={{ title: t('common.login') }} />
      <Stack.Screen name="register" options={{ title: t('common.register') }} />
    </Stack>
  );
}
