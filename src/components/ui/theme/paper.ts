/** The warm pair that dialogs, toasts, drawings and the full-screen pages share. */
export const PAPER = '#F7F1E3';
export const INK = '#2E2722';

/** The paper's own red, for failures and for what can't be undone. */
export const TERRACOTTA = '#C96A50';
