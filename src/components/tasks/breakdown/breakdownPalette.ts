import { PAPER } from '@/components/ui/theme';
import { WHATS_NEXT_BUTTON, WHATS_NEXT_PAGE_BG } from '@/components/ui/whatsNext';

/** The colours of the page on which a task is broken down. */
export const getTaskBreakdownPalette = (isDark: boolean) => ({
  pageBg: WHATS_NEXT_PAGE_BG[isDark ? 'dark' : 'light'],
  paper: isDark ? 'rgba(255, 255, 255, 0.05)' : PAPER,
  softSurface: isDark ? 'rgba(255, 255, 255, 0.08)' : 'rgba(255, 255, 255, 0.7)',
  divider: isDark ? 'rgba(247, 241, 227, 0.1)' : 'rgba(46, 39, 34, 0.08)',
  placeholder: isDark ? '#9A9086' : '#857A6E',
  tipBg: isDark ? 'rgba(242, 196, 107, 0.12)' : '#F6E5C3',
  done: '#6E9A6A',
  recording: '#C96A50',
  button: WHATS_NEXT_BUTTON[isDark ? 'dark' : 'light'],
});

export type TaskBreakdownPalette = ReturnType<typeof getTaskBreakdownPalette>;
