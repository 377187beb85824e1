/** A browser takes a list that is merely scrolled a little for dragged, and would leave its search field at once. */
export const hideOnDrag = 'none' as const;
