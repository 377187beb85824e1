import { useLocalSearchParams } from 'expo-router';
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { title: 'projects.view_memory' };

const ProjectMemoryScreen = lazyScreen(
  async () => (await import('@/components/goals/projects/ProjectMemoryScreen')).ProjectMemoryScreen,
);

export default function ProjectMemoryRoute() {
  return <ProjectMemoryScreen {...useLocalSearchParams()} />;
}
