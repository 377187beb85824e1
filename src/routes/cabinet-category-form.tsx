import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function CabinetCategoryFormRoute() {
  return <PlaceholderScreen title="cabinet.category_form.edit_title" />;
}
