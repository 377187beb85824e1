import { TabStack } from '@/components/shell/tabs/TabStack';

export default function ProfileStackRoute() {
  return <TabStack screen="profile" />;
}
