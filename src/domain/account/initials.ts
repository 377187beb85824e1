const COLORS = [
  '#FF6B6B',
  '#4ECDC4',
  '#45B7D1',
  '#96CEB4',
  '#FFEAA7',
  '#DDA0DD',
  '#98D8C8',
  '#F7DC6F',
  '#BB8FCE',
  '#85C1E9',
  '#F8C471',
  '#82E0AA',
] as const;

/** The first letters of the first two words of a name. */
export const getInitials = (name: string): string =>
  [
    ...name
      .split(' ')
      .flatMap((word) => [...word].slice(0, 1))
      .join('')
      .toUpperCase(),
  ]
    .slice(0, 2)
    .join('');

/** Always the same for a name. */
export const initialsColor = (name: string): string =>
  COLORS[(name.trim().charCodeAt(0) || 0) % COLORS.length] ?? COLORS[0];
