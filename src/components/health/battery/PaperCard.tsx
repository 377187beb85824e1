/*
 * Wraps `HealthCard` with a borderless ground that suits the theme, and passes title and children
 * through.
 */
import type { ComponentProps } from 'react';
import { ILLUSTRATION_BACKGROUND } from '@/components/ui/illustrations';
import { useThemeContext } from '@/components/ui/theme';
import { HealthCard } from '../HealthCard';

type Props = Pick<ComponentProps<typeof HealthCard>, 'title' | 'style' | 'children'>;

/** A card on the warm page of the body battery. */
export function PaperCard({ style, ...rest }: Props) {
  const { currentTheme } = useThemeContext();
  const backgroundColor = currentTheme === 'dark' ? 'rgba(255,255,255,0.05)' : ILLUSTRATION_BACKGROUND;
  // The caller's style comes last in the list, so it can override the ground and the border set
  // here.
  return <HealthCard {...rest} style={[{ backgroundColor, borderWidth: 0 }, style]} />;
}
