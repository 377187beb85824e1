import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function ProjectDetailRoute() {
  return <PlaceholderScreen title="projects.project" />;
}
