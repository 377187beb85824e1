import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function FridgeFormRoute() {
  return <PlaceholderScreen title="fridge.form.add_title" />;
}
