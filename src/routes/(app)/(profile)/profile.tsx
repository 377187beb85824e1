/*
 * Shows the profile screen, whose module is imported through lazyScreen's loader.
 */
import { lazyScreen } from '@/components/shell/lazyScreen';

const ProfileScreen = lazyScreen(
  async () => (await import('@/components/profile/ProfileScreen')).ProfileScreen,
);

export default function ProfileRoute() {
  return <ProfileScreen />;
}
