import { StyleSheet } from 'react-native';

/** Of a ticked box, and of the praise for it. */
export const SUCCESS_GREEN = '#22c55e';

/** One dot each. */
export const PARTICLE_COLORS = ['#22c55e', '#f97316', '#eab308', '#22c55e', '#3b82f6', '#a855f7'] as const;

export const celebrationStyles = StyleSheet.create({
  // At the end of the row: at its start it would lie over the box above.
  niceContainer: { position: 'absolute', top: -8, right: 12, zIndex: 10, pointerEvents: 'none' },
  niceText: { fontSize: 12, fontWeight: '600', color: SUCCESS_GREEN },
  particlesContainer: {
    ...StyleSheet.absoluteFill,
    overflow: 'visible',
    zIndex: 5,
    pointerEvents: 'none',
  },
  particle: { position: 'absolute', top: '50%', width: 6, height: 6, borderRadius: 3 },
});
