import { useThemeContext } from '@/components/ui/theme';

/** Of what was saved by cancelling. */
export const useSavedColor = (): string =>
  useThemeContext().currentTheme === 'dark' ? '#9FE3DD' : '#0B7A75';
