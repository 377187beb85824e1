import { StyleSheet } from 'react-native';
import { RING_COLORS } from './clockLook';

export const secondHandStyles = StyleSheet.create({
  /** As large as the clock, so that it turns about its middle. */
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  hand: { width: 1.6, borderRadius: 0.8, backgroundColor: RING_COLORS.work },
});
