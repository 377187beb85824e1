/*
 * Shows the form for a cabinet category, under a header with the form look.
 */
import { useLocalSearchParams } from 'expo-router';
import { lazyScreen } from '@/components/shell/lazyScreen';
import type { RouteHeader } from '@/components/shell/routeHeader';

export const header: RouteHeader = { look: 'form' };

const CabinetCategoryFormScreen = lazyScreen(
  async () =>
    (await import('@/components/household/cabinet/CabinetCategoryFormScreen')).CabinetCategoryFormScreen,
);

export default function CabinetCategoryFormRoute() {
  // Every address parameter becomes a prop, so parameter names must match the screen's props.
  return <CabinetCategoryFormScreen {...useLocalSearchParams()} />;
}
