import { TabStack } from '@/components/shell/tabs/TabStack';

export default function HomeStackRoute() {
  return <TabStack screen="home" />;
}
