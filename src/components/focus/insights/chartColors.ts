/** What is drawn in a chart, and the same in its legend. */
export const CHART_COLORS = { focus: '#A78BFA', tasks: '#60A5FA', line: '#FF8A65' } as const;
