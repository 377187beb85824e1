import { useLocalSearchParams } from 'expo-router';
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'projects.project' };

const ProjectDetailScreen = lazyScreen(
  async () => (await import('@/components/goals/projects/ProjectDetailScreen')).ProjectDetailScreen,
);

export default function ProjectDetailRoute() {
  return <ProjectDetailScreen {...useLocalSearchParams()} />;
}
