import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function TranslatorRoute() {
  return <PlaceholderScreen title="translator.title" />;
}
