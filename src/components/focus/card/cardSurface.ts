/** Of what is being worked on, over the warm page. */
export const CARD_SURFACE = { light: '#FFFCF6', dark: 'rgba(255, 255, 255, 0.07)' } as const;
