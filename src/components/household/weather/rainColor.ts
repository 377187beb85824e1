/** Of the chance of rain. */
export const RAIN = '#4A90E2';
