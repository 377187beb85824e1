import { useLocalSearchParams } from 'expo-router';
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { look: 'form' };

const ProjectFormScreen = lazyScreen(
  async () => (await import('@/components/goals/projects/ProjectFormScreen')).ProjectFormScreen,
);

export default function ProjectFormRoute() {
  return <ProjectFormScreen {...useLocalSearchParams()} />;
}
