/** A call is dark, whatever the theme, so that the companion's picture can stand behind it. */
export const CALL_PALETTE = {
  background: '#0B0B0F',
  text: '#FFFFFF',
  textSecondary: 'rgba(255,255,255,0.7)',
  control: 'rgba(255,255,255,0.16)',
  controlActive: '#FFFFFF',
  controlActiveIcon: '#1C1C1E',
  hangUp: '#EA4C43',
  menu: 'rgba(44,44,46,0.96)',
  photoScrim: ['rgba(0,0,0,0.35)', 'rgba(0,0,0,0.55)', 'rgba(0,0,0,0.8)'],
  plainGradient: ['#2A2A33', '#15151B', '#0B0B0F'],
} as const;
