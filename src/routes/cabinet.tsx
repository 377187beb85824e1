import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function CabinetRoute() {
  return <PlaceholderScreen title="navigation.cabinet" />;
}
