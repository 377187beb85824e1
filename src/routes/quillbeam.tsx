import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function QuillbeamRoute() {
  return <PlaceholderScreen title="quillbeam.title" />;
}
