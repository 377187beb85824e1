/** "37%" */
export const percentText = (amount: number, total: number): string =>
  `${total > 0 ? Math.round((100 * amount) / total) : 0}%`;
