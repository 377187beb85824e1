import { StyleSheet } from 'react-native';
import { FOCUS_INSIDE } from '@/components/ui/theme';

export const formStyles = StyleSheet.create({
  section: { marginTop: 22, marginHorizontal: 16 },
  titleRow: { flexDirection: 'row', alignItems: 'center', marginBottom: 8 },
  title: { flex: 1, fontSize: 13, fontWeight: '600', letterSpacing: 0.2 },
  card: { borderRadius: 20, overflow: 'hidden' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 60,
    paddingVertical: 12,
    paddingHorizontal: 16,
    ...FOCUS_INSIDE,
  },
  rowText: { flex: 1, gap: 2 },
  rowLabel: { fontSize: 16, fontWeight: '500' },
  rowHint: { fontSize: 12, lineHeight: 17 },
  input: {
    minHeight: 48,
    borderRadius: 16,
    paddingHorizontal: 14,
    paddingVertical: 12,
    fontSize: 16,
    textAlignVertical: 'center',
  },
});
