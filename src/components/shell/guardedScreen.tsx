import type { ReactElement } from 'react';
import { ScreenErrorBoundary } from './ScreenErrorBoundary';

/** The layout that a navigator puts around each of its screens. */
export function guardedScreen({ route, children }: { route: { name: string }; children: ReactElement }) {
  return <ScreenErrorBoundary screen={route.name}>{children}</ScreenErrorBoundary>;
}
