import { PlaceholderScreen } from '@/components/shell/PlaceholderScreen';

export default function ProjectMemoryRoute() {
  return <PlaceholderScreen title="projects.project" />;
}
