import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function FridgeRoute() {
  return <PlaceholderScreen title="navigation.fridge" />;
}
