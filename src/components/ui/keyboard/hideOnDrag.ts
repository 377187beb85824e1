/** The `keyboardDismissMode` of a list under a search field. */
export const hideOnDrag = 'on-drag' as const;
