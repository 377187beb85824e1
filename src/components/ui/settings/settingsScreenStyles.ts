import { StyleSheet } from 'react-native';
import { FOCUS_INSIDE } from '@/components/ui/theme';

/** The look of a settings screen, for rows that build their own right-hand part too. */
export const settingsScreenStyles = StyleSheet.create({
  container: { flex: 1 },
  scrollView: { flex: 1 },
  scrollContent: { paddingBottom: 32 },
  section: { marginTop: 24, marginHorizontal: 16 },
  sectionTitle: { fontSize: 13, fontWeight: '600', marginBottom: 8, marginLeft: 4 },
  card: { borderRadius: 16, overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'stretch', paddingLeft: 16, borderRadius: 16, ...FOCUS_INSIDE },
  rowIcon: { width: 22, marginRight: 14, alignItems: 'center', justifyContent: 'center' },
  // A value that has no room beside its label stands below it.
  rowBody: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    columnGap: 12,
    rowGap: 2,
    minHeight: 52,
    paddingVertical: 10,
    paddingRight: 16,
  },
  rowLabel: { flexGrow: 1, flexShrink: 1, fontSize: 15 },
  // It gives way to what stands beside it.
  rowTexts: { flex: 1, gap: 2 },
  rowName: { fontSize: 15 },
  rowDescription: { fontSize: 13, lineHeight: 18 },
  rowRight: { flexDirection: 'row', alignItems: 'center', gap: 6, maxWidth: '100%', marginLeft: 'auto' },
  rowHint: { flexShrink: 1, fontSize: 14 },
  logoutButton: {
    minHeight: 52,
    marginTop: 24,
    marginHorizontal: 16,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
  },
  logoutText: { fontSize: 15, fontWeight: '600' },
  buttonDisabled: { opacity: 0.6 },
  statusDot: { width: 8, height: 8, borderRadius: 4 },
});
