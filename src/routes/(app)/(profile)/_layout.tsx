/*
 * Renders the profile tab's stack by passing TabStack its screen name.
 */
import { TabStack } from '@/components/shell/tabs/TabStack';

export default function ProfileStackLayout() {
  return <TabStack screen="profile" />;
}
