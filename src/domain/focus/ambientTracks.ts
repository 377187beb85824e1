/** The sounds that a session can have around it, in the order in which they are offered. */
export const AMBIENT_TRACKS = [
  { key: 'softRain', label: 'focus.audio.soft_rain' },
  { key: 'thunderstorm', label: 'focus.audio.thunderstorm' },
  { key: 'forest', label: 'focus.audio.forest' },
  { key: 'fire', label: 'focus.audio.fire' },
] as const;
