import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function NotebookRoute() {
  return <PlaceholderScreen title="notebook.title" />;
}
