import { StyleSheet } from 'react-native';
import { PAPER } from '@/components/ui/theme';

/** The what's-next page and the face of its cards, which stay paper in the dark theme too. */
export const whatsNextStyles = StyleSheet.create({
  container: { flex: 1 },
  content: { flex: 1, paddingHorizontal: 20 },

  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 12,
    paddingVertical: 8,
  },
  headerTitle: { fontSize: 17, fontWeight: '600' },
  headerSpacer: { width: 40 },

  fullscreenCenter: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },

  stack: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  stackCard: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },

  energyBar: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    maxWidth: '100%',
    gap: 8,
    paddingHorizontal: 14,
    paddingVertical: 8,
    borderRadius: 24,
  },
  energyMeter: { flexDirection: 'row', gap: 2 },
  energyMeterSegment: { width: 5, height: 12, borderRadius: 1.5 },
  energyBarLevel: { fontSize: 14, fontWeight: '700', fontVariant: ['tabular-nums'] },
  energyBarHint: { fontSize: 14, lineHeight: 18, flexShrink: 1 },

  card: {
    borderRadius: 28,
    backgroundColor: PAPER,
    boxShadow: '0 10px 24px rgba(61, 46, 31, 0.12)',
  },
  // On a small phone the picture gives way to the words.
  cardIllustrationWrap: {
    flexShrink: 1,
    overflow: 'hidden',
    borderTopLeftRadius: 28,
    borderTopRightRadius: 28,
  },
  cardIllustration: { width: '100%', height: '100%' },
  cardChipsRow: {
    position: 'absolute',
    top: 16,
    left: 16,
    right: 16,
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    gap: 6,
  },
  cardChips: { flexDirection: 'row', flexWrap: 'wrap', flexShrink: 1, gap: 6 },
  cardChip: {
    flexDirection: 'row',
    alignItems: 'baseline',
    gap: 4,
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderRadius: 999,
    backgroundColor: 'rgba(255, 255, 255, 0.78)',
  },
  cardChipText: { color: '#5A4D40', fontSize: 12, fontWeight: '600' },
  cardChipTextStrong: { color: '#2A2420', fontSize: 13, fontWeight: '700' },
  energyDot: { width: 7, height: 7, borderRadius: 3.5 },
  cardBody: { flexGrow: 1, paddingHorizontal: 20, paddingTop: 18, paddingBottom: 20, gap: 12 },
  cardTitle: { color: '#2A2420', fontSize: 22, fontWeight: '700', lineHeight: 29 },
  cardWhyText: { color: '#6B5E52', fontSize: 15, lineHeight: 22 },

  actions: { flexDirection: 'row', gap: 12 },
  primaryActionFlex: { flex: 1.4 },
  secondaryActionFlex: { flex: 1 },
  secondaryActionFallback: { borderWidth: 1.5 },
});
