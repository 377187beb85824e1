import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function CabinetItemFormRoute() {
  return <PlaceholderScreen title="cabinet.form.add_title" />;
}
