import { INK, PAPER } from '@/components/ui/theme';

/** The buttons of the paper-and-ink screens and of the dialogs; ink and paper swap places in the dark. */
export const WHATS_NEXT_BUTTON = {
  light: { solidBg: INK, solidText: PAPER, outline: 'rgba(46,39,34,0.22)', text: INK },
  dark: { solidBg: PAPER, solidText: INK, outline: 'rgba(247,241,227,0.28)', text: PAPER },
} as const;

export const WHATS_NEXT_PAGE_BG = { light: '#EFE8DA', dark: '#14120F' } as const;

/** Tips on the paper-and-ink screens. */
export const TEAL_TIP_PALETTE = {
  light: { surface: '#E2F6F5', ink: '#0B4F4F', ring: '#0B4F4F55', close: '#0B4F4F1F' },
  dark: { surface: '#173332', ink: '#9FE3DD', ring: '#9FE3DD55', close: '#9FE3DD24' },
} as const;
