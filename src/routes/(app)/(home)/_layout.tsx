/*
 * Renders the home tab's stack by passing TabStack its screen name.
 */
import { TabStack } from '@/components/shell/tabs/TabStack';

export default function HomeStackLayout() {
  return <TabStack screen="home" />;
}
