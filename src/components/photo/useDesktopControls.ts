import type { ViewProps } from 'react-native';

export interface DesktopControls {
  moveBy: (x: number, y: number) => void;
  zoomBy: (factor: number) => void;
}

/** A phone has neither wheel nor keys. */
export function useDesktopControls(_controls: DesktopControls): ViewProps {
  return {};
}
