import { useThemeContext } from '@/components/ui/theme';
import { Breath } from './Breath';

/** Lets the whole screen breathe behind a running timer. */
export function ParticleEffects({ visible }: { visible: boolean }) {
  const { colors } = useThemeContext();
  return visible ? <Breath color={colors.card.background} /> : null;
}
