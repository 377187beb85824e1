import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function ProjectFormRoute() {
  return <PlaceholderScreen title="projects.form_title_new" />;
}
