/*
 * Renders the focus tab's stack by passing TabStack its screen name.
 */
import { TabStack } from '@/components/shell/tabs/TabStack';

export default function FocusStackLayout() {
  return <TabStack screen="focus" />;
}
