import { TabStack } from '@/components/shell/tabs/TabStack';

export default function FocusStackRoute() {
  return <TabStack screen="focus" />;
}
