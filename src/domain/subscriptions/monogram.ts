const COLORS = [
  '#5B8DEF',
  '#E8735A',
  '#43A27A',
  '#B37FE0',
  '#E3A23B',
  '#3FA7B8',
  '#D9628F',
  '#7C8A9E',
] as const;

/** The colour behind a name's first letter, the same on every screen. */
export function monogramColor(name: string): string {
  let hash = 0;
  for (let place = 0; place < name.length; place++) hash = (Math.imul(31, hash) + name.charCodeAt(place)) | 0;
  return COLORS[Math.abs(hash) % COLORS.length] as string;
}
