import { type ThemeColors, withAlpha } from '@/components/ui/theme';

const CATEGORY_COLORS: Record<string, string> = {
  work: '#FF8A65',
  health: '#4ADE80',
  personal: '#A78BFA',
  finance: '#FACC15',
  learning: '#60A5FA',
  shopping: '#F472B6',
  social: '#FB923C',
  home: '#2DD4BF',
  travel: '#22D3EE',
  family: '#F87171',
  hobby: '#A3E635',
};

/** All that has no category of its own is a pale grey. */
export const categoryColor = (category: string, colors: ThemeColors): string =>
  CATEGORY_COLORS[category] ?? withAlpha(colors.text, 0x26);
