/** The system's glass effect. Android has none, so every bar and button takes its look without glass. */
export function getLiquidGlass(): null {
  return null;
}

export function isLiquidGlassOn(): boolean {
  return getLiquidGlass() !== null;
}

interface GlassBackdropProps {
  borderRadius?: number;
  colorScheme?: 'light' | 'dark';
}

export function GlassBackdrop(_props: GlassBackdropProps): null {
  return null;
}
