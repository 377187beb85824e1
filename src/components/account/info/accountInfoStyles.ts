import { StyleSheet } from 'react-native';
import { FOCUS_INSIDE, RADIUS, SCREEN_EDGE } from '@/components/ui/theme';

/** The shapes that the account page and its rows share. */
export const accountInfoStyles = StyleSheet.create({
  section: { marginHorizontal: SCREEN_EDGE, marginBottom: 12, borderRadius: RADIUS.card, overflow: 'hidden' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    marginLeft: 16,
    paddingRight: 16,
    paddingVertical: 8,
    ...FOCUS_INSIDE,
  },
  label: { fontSize: 15 },
  value: { flex: 1, fontSize: 15, textAlign: 'right' },
  pressed: { opacity: 0.6 },
});
