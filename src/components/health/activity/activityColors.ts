/** What each of the day's main figures is drawn in. */
export const STEP_COLOR = '#34D399';
export const SLEEP_COLOR = '#7CB342';
export const KCAL_COLOR = '#FB923C';
export const HR_COLOR = '#EF4444';
export const DIST_COLOR = '#60A5FA';
