/*
 * Wraps the routes of the tab groups in the shared TabLayout.
 */
import { TabLayout } from '@/components/shell/tabs/TabLayout';

export default function TabLayoutRoute() {
  return <TabLayout />;
}
