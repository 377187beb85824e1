import { INK, PAPER, TERRACOTTA } from '@/components/ui/theme';

export type ToastType = 'success' | 'error' | 'info' | 'warning';

export const TOAST_GLYPHS = {
  success: { name: 'checkmark-circle', light: '#5E8A5A', dark: '#9CC596' },
  error: { name: 'alert-circle', light: TERRACOTTA, dark: '#EE9478' },
  warning: { name: 'warning', light: '#B9852A', dark: '#EDC06A' },
  info: { name: 'information-circle', light: '#EA702A', dark: '#F2A36E' },
} as const;

export const TOAST_SURFACES = {
  light: {
    background: '#FFFFFF',
    text: INK,
    border: 'rgba(46,39,34,0.08)',
    shadow: '0 8px 24px rgba(61, 46, 31, 0.14)',
  },
  dark: {
    background: '#2A2725',
    text: PAPER,
    border: 'rgba(247,241,227,0.10)',
    shadow: '0 8px 24px rgba(0, 0, 0, 0.4)',
  },
} as const;
