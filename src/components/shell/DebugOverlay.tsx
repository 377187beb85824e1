import { lazyPart } from '@/platform/lazyPart';
import { useDebugStore } from '@/store/shell/debug';

const DebugTools = lazyPart(async () => (await import('./debug/DebugTools')).DebugTools);

/** The debug log over every screen, while debug mode is on. */
export function DebugOverlay() {
  const isEnabled = useDebugStore((state) => state.isEnabled);
  return isEnabled ? <DebugTools /> : null;
}
