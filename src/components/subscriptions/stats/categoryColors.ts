const CATEGORY_COLORS = {
  light: ['#0B7A75', '#F2A65A', '#6C8EF5', '#E5737F', '#9B7BD8', '#5BB98C', '#D9B23F', '#7A8A99'],
  dark: ['#5ED0C6', '#F5B676', '#8FA9FA', '#EF8F99', '#B59CE6', '#7FD0A6', '#E6C565', '#9AA8B5'],
} as const;

/** Of the category in this place, in the ring and beside its name. */
export function categoryColor(place: number, isDark: boolean): string {
  const colors = CATEGORY_COLORS[isDark ? 'dark' : 'light'];
  return colors[place % colors.length] as string;
}
