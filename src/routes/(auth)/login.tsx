/*
 * Shows the login screen, whose module is imported through lazyScreen's loader.
 */
import { lazyScreen } from '@/components/shell/lazyScreen';

const LoginScreen = lazyScreen(async () => (await import('@/components/account/LoginScreen')).LoginScreen);

export default function LoginRoute() {
  return <LoginScreen />;
}
